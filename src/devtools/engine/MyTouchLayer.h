#pragma once

#include "platform/engine/tree/ColorLayer.h"

/// Claims every touch that reaches it, and logs the touch's events.
class MyTouchLayer : public engine::ColorLayer {
public:
    static MyTouchLayer* create();

    void onEnter() override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
    void onTouchEnded(engine::Touch* touch) override;
    void onTouchCancelled(engine::Touch* touch) override;
};
