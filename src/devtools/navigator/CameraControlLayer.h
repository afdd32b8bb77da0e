#pragma once

#include "platform/engine/tree/Layer.h"

/// Lets a finger drag the world under the camera.
class CameraControlLayer : public engine::Layer {
public:
    static CameraControlLayer* create();
    CameraControlLayer();

    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
};
