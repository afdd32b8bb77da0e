#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class RenderTarget;
class Texture;
}  // namespace engine

/// Two render targets. Each one shows the other: a picture in a picture in a picture.
///
/// The picture on the screen is drawn anew only 50 times, counted over all layers of this class.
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
