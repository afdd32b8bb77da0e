#pragma once

#include "platform/engine/tree/ColorLayer.h"

/// Claims every touch that reaches it, and logs the touch's events.
class MyTouchLayer : public engine::ColorLayer {
public:
    static MyTouchLayer* create();

    void onEnter() override;
    bool onTouchBegan(engine::Touch* touch, engine::Event* event) override;
    void onTouchMoved(engine::Touch* touch, engine::Event* event) override;
    void onTouchEnded(engine::Touch* touch, engine::Event* event) override;
    void onTouchCancelled(engine::Touch* touch, engine::Event* event) override;
};
