/*
 * Test with a menu item that adds a rider's animated sprite at each press.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class MountSpriteTest : public BaseTest {
public:
    static const char* getName() { return "MountSprite"; }
    static MountSpriteTest* create() { return new MountSpriteTest; }

    MountSpriteTest();

private:
    void createMountSprite();
};
