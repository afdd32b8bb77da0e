#pragma once

#include "platform/engine/tree/Layer.h"

/// Lets the back key move the camera away from the world.
class KeyLayer : public engine::Layer {
public:
    KeyLayer() { setKeypadEnabled(true); }
    void onKeyReleased(int code) override;
};
