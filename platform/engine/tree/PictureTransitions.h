#pragma once

#include "platform/engine/tree/Transition.h"

namespace engine {

class RenderTarget;

/// Lays a picture of the old scene over the new one and takes it away.
class PictureTransition : public Transition {
public:
    PictureTransition();
    ~PictureTransition() override;

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
    virtual void drawPicture(float progress, RenderTarget* picture) = 0;

private:
    Ref<RenderTarget> m_picture;
};

class CrossFade : public PictureTransition {
public:
    static CrossFade* create(float seconds, Scene* scene) { return make<CrossFade>(seconds, scene); }

protected:
    void drawPicture(float progress, RenderTarget* picture) override;
};

/// The old scene vanishes tile by tile, all over the window.
class TileTurnOff : public PictureTransition {
public:
    static TileTurnOff* create(float seconds, Scene* scene) { return make<TileTurnOff>(seconds, scene); }

protected:
    void drawPicture(float progress, RenderTarget* picture) override;
};

}  // namespace engine
