#pragma once

#include "platform/engine/tree/GradientLayer.h"

/// Takes every touch, and logs it.
class TestTouchLayer : public engine::GradientLayer {
public:
    static TestTouchLayer* create();
    TestTouchLayer();

    bool onTouchBegan(engine::Touch* touch) override;
};
