#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Image;
class Texture;

/// A picture to draw into, at any time on the main thread: one pixel a point, origin bottom left, transparent
/// at first. As a node it shows upright, centred on its position.
class RenderTarget : public Node {
public:
    static RenderTarget* create(int width, int height);
    RenderTarget();
    ~RenderTarget() override;

    /// What is drawn until `end` goes into the picture, from an identity matrix on. Components are cut to
    /// 0..1.
    void begin(float r, float g, float b, float a);
    void end();

    /// Usable at once. Its bottom row comes first: v = 0 is the bottom. Its colours are multiplied by their
    /// alpha: quads that show a target begun transparent need the blending {1, 771}. One begun opaque stays
    /// opaque, whatever is drawn into it, and takes the default.
    Texture* texture() const { return m_texture; }
    Image* readImage();  ///< Upright, with all that was issued before; autoreleased.

    void draw() override;

private:
    void createFrameBuffer();

    Ref<Texture> m_texture;
    unsigned m_frameBuffer = 0;
    bool m_isOpen = false;
};

}  // namespace engine
