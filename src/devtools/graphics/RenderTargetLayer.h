#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class RenderTarget;
class Texture;
}  // namespace engine

/// Two pictures, each of which shows the other one: a picture in a picture in a picture.
///
/// After the first 50 frames of the process the one on the screen is never drawn again.
class RenderTargetLayer : public engine::Layer {
public:
    static RenderTargetLayer* create();
    RenderTargetLayer();
    ~RenderTargetLayer() override;

    void draw() override;

private:
    void drawIntoA();
    void drawIntoB();
    void addPicturesOfHouses();

    static inline int s_frames = 0;

    engine::Ref<engine::RenderTarget> m_targetA;
    engine::Ref<engine::RenderTarget> m_targetB;
    engine::Ref<engine::Texture> m_picture;
};
