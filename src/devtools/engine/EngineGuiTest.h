#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineGuiTest : public BaseTest {
public:
    static const char* getName() { return "engine.Gui"; }
    static EngineGuiTest* create() {
        notBuilt("EngineGuiTest");
        return nullptr;
    }
};
