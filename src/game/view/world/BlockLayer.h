#pragma once

#include "platform/engine/tree/Layer.h"

/// Keeps every touch from what lies behind it.
class BlockLayer : public engine::Layer {
public:
    BlockLayer() { setTouchEnabled(true); }
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }
};
