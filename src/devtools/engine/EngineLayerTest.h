#pragma once

#include "devtools/navigator/BaseTest.h"

/// A plain layer, and a layer with pages that a swipe turns.
class EngineLayerTest : public BaseTest {
public:
    static const char* getName() { return "engine.Layer"; }
    static EngineLayerTest* create() { return new EngineLayerTest; }

    EngineLayerTest();

private:
    void testColorLayer();
    void testScrollLayer();
};
