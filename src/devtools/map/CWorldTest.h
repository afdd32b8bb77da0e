#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class CWorldTest : public BaseTest {
public:
    static const char* getName() { return "World.CWorld"; }
    static CWorldTest* create() {
        notBuilt("CWorldTest");
        return nullptr;
    }
};
