#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class LayerTest : public BaseTest {
public:
    static const char* getName() { return "Scene.LayerTest"; }
    static LayerTest* create() {
        notBuilt("LayerTest");
        return nullptr;
    }
};
