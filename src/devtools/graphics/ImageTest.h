#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ImageTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Image"; }
    static ImageTest* create() {
        notBuilt("ImageTest");
        return nullptr;
    }
};
