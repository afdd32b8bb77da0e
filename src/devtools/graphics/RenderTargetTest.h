#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class RenderTargetTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.RenderTarget"; }
    static RenderTargetTest* create() {
        notBuilt("RenderTargetTest");
        return nullptr;
    }
};
