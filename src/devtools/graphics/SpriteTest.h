#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SpriteTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.SpriteTest"; }
    static SpriteTest* create() {
        notBuilt("SpriteTest");
        return nullptr;
    }
};
