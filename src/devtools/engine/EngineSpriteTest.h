#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineSpriteTest : public BaseTest {
public:
    static const char* getName() { return "engine.Sprite"; }
    static EngineSpriteTest* create() {
        notBuilt("EngineSpriteTest");
        return nullptr;
    }
};
