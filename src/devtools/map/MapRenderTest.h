#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MapRenderTest : public BaseTest {
public:
    static const char* getName() { return "Scene.MapRender"; }
    static MapRenderTest* create() {
        notBuilt("MapRenderTest");
        return nullptr;
    }
};
