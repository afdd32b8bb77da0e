/*
 * Logs the life of a touch, from its start through its moves to its end or cancellation. The layer
 * is filled with grey on creation and starts to take touches when it enters the scene.
 */
#include "devtools/engine/MyTouchLayer.h"

#include "game/data/style/CStyle.h"
#include "platform/engine/base/Log.h"

using engine::Touch;

MyTouchLayer* MyTouchLayer::create() {
    auto* layer = engine::createWithInit<MyTouchLayer>();
    layer->setFill(CStyle::GRAY);
    return layer;
}

void MyTouchLayer::onEnter() {
    // The base class does its own work on entering first; touches are switched on after that.
    ColorLayer::onEnter();
    engine::log("onEnter is called!!");
    setTouchEnabled(true);
}

bool MyTouchLayer::onTouchBegan(Touch* /*touch*/) {
    engine::log("onTouchBegan");
    // True claims the touch, which is what brings the later events of the same touch here.
    return true;
}

void MyTouchLayer::onTouchMoved(Touch* /*touch*/) {
    engine::log("onTouchMoved");
}

void MyTouchLayer::onTouchEnded(Touch* /*touch*/) {
    engine::log("onTouchEnded");
}

void MyTouchLayer::onTouchCancelled(Touch* /*touch*/) {
    engine::log("onTouchCancelled");
}
