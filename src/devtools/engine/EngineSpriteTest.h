/*
 * Declares a scene without a menu: its constructor puts up everything there is to see.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class EngineSpriteTest : public BaseTest {
public:
    static const char* getName() { return "engine.Sprite"; }
    static EngineSpriteTest* create() { return new EngineSpriteTest; }

    EngineSpriteTest();
};
