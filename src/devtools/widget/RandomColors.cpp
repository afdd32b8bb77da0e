/*
 * Makes plain and gradient layers from one source of random colours.
 */
#include "devtools/widget/RandomColors.h"

#include "engine/util/QVMathUtil.h"
#include "platform/engine/tree/GradientLayer.h"

engine::Color4 RandomColors::color() {
    engine::Color4 color;
    QVMathUtil::fillRandomColor(color);
    return color;
}

engine::ColorLayer* RandomColors::createLayer() {
    return engine::ColorLayer::create(color());
}

engine::GradientLayer* RandomColors::createGradient() {
    // Two separate calls, so the two ends of the gradient get independent colours.
    return engine::GradientLayer::create(color(), color());
}
