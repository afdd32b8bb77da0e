#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SpriteClipTest : public BaseTest {
public:
    static const char* getName() { return "SpriteClip"; }
    static SpriteClipTest* create() {
        notBuilt("SpriteClipTest");
        return nullptr;
    }
};
