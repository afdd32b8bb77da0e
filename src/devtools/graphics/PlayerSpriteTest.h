#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PlayerSpriteTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.PlayerSpriteTest"; }
    static PlayerSpriteTest* create() {
        notBuilt("PlayerSpriteTest");
        return nullptr;
    }
};
