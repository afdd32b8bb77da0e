#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineActionTest : public BaseTest {
public:
    static const char* getName() { return "engine.Action"; }
    static EngineActionTest* create() {
        notBuilt("EngineActionTest");
        return nullptr;
    }
};
