#include "devtools/graphics/PlayerSpriteTest.h"

#include "devtools/graphics/PlayerSpriteTestLayer.h"
#include "devtools/widget/RandomColors.h"
#include "platform/engine/tree/GradientLayer.h"

PlayerSpriteTest::PlayerSpriteTest() {
    addChild(RandomColors::createGradient());
    addChild(createCameraControlLayer());  // behind the menu, as it takes every touch
    addChild(PlayerSpriteTestLayer::create());
}
