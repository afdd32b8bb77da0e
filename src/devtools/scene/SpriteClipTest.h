/*
 * Test named SpriteClip, for a picture drawn partly off the screen.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class SpriteClipTest : public BaseTest {
public:
    static const char* getName() { return "SpriteClip"; }
    static SpriteClipTest* create() { return new SpriteClipTest; }

    SpriteClipTest();
};
