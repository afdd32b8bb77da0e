/*
 * Test scene with one animated sprite and a layer for camera control.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class SpriteTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.SpriteTest"; }
    static SpriteTest* create() { return new SpriteTest; }

    SpriteTest();
};
