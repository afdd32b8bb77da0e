#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MovementTest : public BaseTest {
public:
    static const char* getName() { return "World.Movement"; }
    static MovementTest* create() {
        notBuilt("MovementTest");
        return nullptr;
    }
};
