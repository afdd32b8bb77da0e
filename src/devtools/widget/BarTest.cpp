/*
 * Shows the bars of BarTestLayer on top of a random gradient, which is added first.
 */
#include "devtools/widget/BarTest.h"

#include "devtools/widget/BarTestLayer.h"
#include "devtools/widget/RandomColors.h"
#include "platform/engine/tree/GradientLayer.h"

BarTest::BarTest() {
    addChild(RandomColors::createGradient());
    addChild(engine::autoreleased(new BarTestLayer));
}
