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

    /// Fills the picture with this colour, whose components are limited to 0..1. Everything drawn until `end`
    /// then goes into the picture. The matrix is the identity at first.
    void begin(float r, float g, float b, float a);
    void end();

    /// Usable at once. Its bottom row comes first: v = 0 is the bottom. Its colours are multiplied by their
    /// alpha. So quads that show the texture need the blending {1, 771} when `begin` had a transparent
    /// colour. When `begin` had an opaque colour, the picture stays opaque, and the default blending is
    /// right.
    Texture* texture() const { return m_texture; }
    Image* readImage();  ///< The picture as it is now, upright; autoreleased.

    void draw() override;

private:
    void createFrameBuffer();

    Ref<Texture> m_texture;
    unsigned m_frameBuffer = 0;
    bool m_isOpen = false;
};

}  // namespace engine
