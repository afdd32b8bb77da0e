/*
 * Shows a TestLayer, which can later replace itself in this scene.
 */
#include "devtools/scene/LayerTest.h"

#include "devtools/scene/TestLayer.h"

LayerTest::LayerTest() {
    addChild(engine::autoreleased(new TestLayer));
}
