#pragma once

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"

namespace engine {

class Image;

/// A picture on the GPU. Without a GL context it has its size and the GL name 0.
class Texture : public Object {
public:
    static Texture* create(const Image* image);  ///< Null for an empty image.
    ~Texture() override;

    int pixelWidth() const { return m_width; }
    int pixelHeight() const { return m_height; }
    Size size() const { return {static_cast<float>(m_width), static_cast<float>(m_height)}; }
    unsigned glName() const { return m_glName; }
    /// GL's numbers; linear and clamped at first.
    void setParameters(int minFilter, int magFilter, int wrapS, int wrapT);
    void drawAt(const Point& lowerLeft);  ///< In its own size, in the current matrix.

private:
    friend class RenderTarget;

    Texture(int width, int height, unsigned glName) : m_width(width), m_height(height), m_glName(glName) {}

    int m_width;
    int m_height;
    unsigned m_glName;
};

}  // namespace engine
