#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ForgeTest : public BaseTest {
public:
    static const char* getName() { return "Forge"; }
    static ForgeTest* create() {
        notBuilt("ForgeTest");
        return nullptr;
    }
};
