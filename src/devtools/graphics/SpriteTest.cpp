#include "devtools/graphics/SpriteTest.h"

#include "devtools/graphics/SpriteTestLayer.h"

SpriteTest::SpriteTest() {
    addChild(createCameraControlLayer());  // behind the menu, as it takes every touch
    addChild(SpriteTestLayer::create());
}
