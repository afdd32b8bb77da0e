/*
 * Test scene with ten animated player sprites over a gradient and a movable camera.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class PlayerSpriteTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.PlayerSpriteTest"; }
    static PlayerSpriteTest* create() { return new PlayerSpriteTest; }

    PlayerSpriteTest();
};
