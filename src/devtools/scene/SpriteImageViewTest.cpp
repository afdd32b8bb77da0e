/*
 * Sets up the resource reader before making the layer, whose constructor already fills sprite
 * views.
 */
#include "devtools/scene/SpriteImageViewTest.h"

#include "devtools/scene/SpriteImageViewTestLayer.h"
#include "game/TAVSetup.h"

SpriteImageViewTest::SpriteImageViewTest() {
    TAVSetup::setupResReader();
    addChild(engine::autoreleased(new SpriteImageViewTestLayer));
}
