/*
 * Adds a random gradient first and the layer with the texts after it, so that they lie above it.
 */
#include "devtools/scene/ScrollTextTest.h"

#include "devtools/scene/ScrollTextTestLayer.h"
#include "devtools/widget/RandomColors.h"
#include "platform/engine/tree/GradientLayer.h"

ScrollTextTest::ScrollTextTest() {
    addChild(RandomColors::createGradient());
    addChild(engine::autoreleased(new ScrollTextTestLayer));
}
