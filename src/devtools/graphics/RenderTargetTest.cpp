/*
 * Shows the render target layer over a gradient, which is added first to stay behind.
 */
#include "devtools/graphics/RenderTargetTest.h"

#include "devtools/graphics/RenderTargetLayer.h"
#include "platform/engine/tree/GradientLayer.h"

RenderTargetTest::RenderTargetTest() {
    addChild(engine::GradientLayer::create({100, 200, 255, 255}, {255, 255, 255, 255}));
    addChild(RenderTargetLayer::create());
}
