#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SceneTest : public BaseTest {
public:
    static const char* getName() { return "Scene.Transition"; }
    static SceneTest* create() {
        notBuilt("SceneTest");
        return nullptr;
    }
};
