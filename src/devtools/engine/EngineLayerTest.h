#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineLayerTest : public BaseTest {
public:
    static const char* getName() { return "engine.Layer"; }
    static EngineLayerTest* create() {
        notBuilt("EngineLayerTest");
        return nullptr;
    }
};
