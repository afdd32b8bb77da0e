#pragma once

#include "platform/engine/tree/Layer.h"

/// Buttons for developers: the cheat console and a way out of the world.
class TAVWorldViewDebugLayer : public engine::Layer {
public:
    static TAVWorldViewDebugLayer* create();  ///< Null when it can't be made.
};
