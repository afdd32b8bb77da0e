#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SpriteImageViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Sprite Image View"; }
    static SpriteImageViewTest* create() {
        notBuilt("SpriteImageViewTest");
        return nullptr;
    }
};
