#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineButtonTest : public BaseTest {
public:
    static const char* getName() { return "engine.Button"; }
    static EngineButtonTest* create() {
        notBuilt("EngineButtonTest");
        return nullptr;
    }
};
