#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineScrollTest : public BaseTest {
public:
    static const char* getName() { return "engine.Scroll"; }
    static EngineScrollTest* create() {
        notBuilt("EngineScrollTest");
        return nullptr;
    }
};
