/*
 * Test named Scene.LayerTest, whose constructor adds one layer that replaces itself.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class LayerTest : public BaseTest {
public:
    static const char* getName() { return "Scene.LayerTest"; }
    static LayerTest* create() { return new LayerTest; }

    LayerTest();
};
