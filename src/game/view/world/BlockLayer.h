#pragma once

#include "platform/engine/tree/Layer.h"

/// Takes all touches, so that the views behind it get none.
class BlockLayer : public engine::Layer {
public:
    BlockLayer() { setTouchEnabled(true); }
    bool onTouchBegan(engine::Touch*) override { return true; }
};
