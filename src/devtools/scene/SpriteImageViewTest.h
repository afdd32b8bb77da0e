/*
 * Test named GUI.Sprite Image View, which shows one person in several view types.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class SpriteImageViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Sprite Image View"; }
    static SpriteImageViewTest* create() { return new SpriteImageViewTest; }

    SpriteImageViewTest();
};
