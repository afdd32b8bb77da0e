/*
 * Gives the gradient random colors at both ends and turns touches on. By returning true,
 * onTouchBegan claims the touch for this layer.
 */
#include "devtools/scene/TestTouchLayer.h"

#include "devtools/widget/RandomColors.h"
#include "platform/engine/base/Log.h"

TestTouchLayer* TestTouchLayer::create() {
    return engine::createWithInit<TestTouchLayer>();
}

TestTouchLayer::TestTouchLayer() {
    setStart(RandomColors::color());
    setEnd(RandomColors::color());
    setTouchEnabled(true);
}

bool TestTouchLayer::onTouchBegan(engine::Touch* /*touch*/) {
    engine::log("Touch Layer touch begin");
    return true;
}
