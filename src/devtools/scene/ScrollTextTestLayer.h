#pragma once

#include "platform/engine/tree/Layer.h"

/// A plain list to scroll, and long texts in windows of two sizes.
class ScrollTextTestLayer : public engine::Layer {
public:
    ScrollTextTestLayer();

    bool onTouchBegan(engine::Touch*) override { return true; }

private:
    void addScrollView();
    void addScrollableText(const engine::Rect& window, float fontSize);
};
