#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Texture;
}

/// Draws one picture directly, without sprites, at three places: on the screen, over its edge, and below it.
class DrawTestLayer : public engine::Layer {
public:
    DrawTestLayer();
    ~DrawTestLayer() override;

    void draw() override;

private:
    engine::Ref<engine::Texture> m_texture;
};
