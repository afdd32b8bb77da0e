/*
 * Creates the display layer, then adds a DrawTestLayer to the test.
 */
#include "devtools/scene/SpriteClipTest.h"

#include "devtools/scene/DrawTestLayer.h"

SpriteClipTest::SpriteClipTest() {
    createDisplayLayer();
    addChild(engine::autoreleased(new DrawTestLayer));
}
