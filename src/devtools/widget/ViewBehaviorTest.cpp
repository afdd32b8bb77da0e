#include "devtools/widget/ViewBehaviorTest.h"

#include "devtools/widget/ViewBahaviourWorldLayer.h"

ViewBehaviorTest::ViewBehaviorTest() {
    auto* world = engine::autoreleased(new ViewBahaviourWorldLayer);
    world->setTouchMode(engine::TouchMode::OneByOne);
    world->setTouchEnabled(true);
    addChild(world);
}
