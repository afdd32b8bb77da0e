/*
 * Test scene for two render targets that show each other.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class RenderTargetTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.RenderTarget"; }
    static RenderTargetTest* create() { return new RenderTargetTest; }

    RenderTargetTest();
};
