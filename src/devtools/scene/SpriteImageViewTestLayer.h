#pragma once

#include "platform/engine/tree/Layer.h"

/// One person in each type that QVSpriteImageView knows. Crosses mark where the views are.
class SpriteImageViewTestLayer : public engine::Layer {
public:
    SpriteImageViewTestLayer();

    void visit() override;
};
