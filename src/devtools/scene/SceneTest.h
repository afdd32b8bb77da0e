/*
 * Test named Scene.Transition, the starting point for the tests of scene changes.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class SceneTest : public BaseTest {
public:
    static const char* getName() { return "Scene.Transition"; }
    static SceneTest* create() { return new SceneTest; }

    SceneTest();
};
