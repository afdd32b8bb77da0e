#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MountSpriteTest : public BaseTest {
public:
    static const char* getName() { return "MountSprite"; }
    static MountSpriteTest* create() {
        notBuilt("MountSpriteTest");
        return nullptr;
    }
};
