/*
 * Puts the world layer into a test scene, with touches switched on so that it can log them.
 */
#include "devtools/widget/ViewBehaviorTest.h"

#include "devtools/widget/ViewBahaviourWorldLayer.h"

ViewBehaviorTest::ViewBehaviorTest() {
    auto* world = engine::autoreleased(new ViewBahaviourWorldLayer);
    world->setTouchEnabled(true);
    addChild(world);
}
