#include "devtools/engine/MyTouchLayer.h"

#include "game/data/style/CStyle.h"
#include "platform/engine/base/Log.h"

using engine::Event;
using engine::Touch;

MyTouchLayer* MyTouchLayer::create() {
    auto* layer = engine::createWithInit<MyTouchLayer>();
    layer->setFill(CStyle::GRAY);
    return layer;
}

void MyTouchLayer::onEnter() {
    ColorLayer::onEnter();
    engine::log("onEnter is called!!");
    setTouchEnabled(true);
}

bool MyTouchLayer::onTouchBegan(Touch* /*touch*/, Event* /*event*/) {
    engine::log("onTouchBegan");
    return true;
}

void MyTouchLayer::onTouchMoved(Touch* /*touch*/, Event* /*event*/) {
    engine::log("onTouchMoved");
}

void MyTouchLayer::onTouchEnded(Touch* /*touch*/, Event* /*event*/) {
    engine::log("onTouchEnded");
}

void MyTouchLayer::onTouchCancelled(Touch* /*touch*/, Event* /*event*/) {
    engine::log("onTouchCancelled");
}
