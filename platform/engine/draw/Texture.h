#pragma once

#include <cstdint>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"

namespace engine {

class Image;

/// A picture on the GPU. Without the GL context that it was made in, it has its size and the GL name 0.
class Texture : public Object {
public:
    static Texture* create(const Image* image);          ///< Null for an empty image.
    static Texture* createEmpty(int width, int height);  ///< Filled later, part by part.
    ~Texture() override;

    int pixelWidth() const { return m_width; }
    int pixelHeight() const { return m_height; }
    Size size() const { return {static_cast<float>(m_width), static_cast<float>(m_height)}; }
    /// Pixels from the top left, in texture coordinates.
    Rect partOf(const Rect& pixels) const;
    unsigned glName() const;
    /// From these pixels on, counted from the top left. What was issued with the old ones and isn't drawn yet
    /// shows the new ones.
    void replace(int x, int y, const Image& part);
    void drawAt(const Point& lowerLeft);  ///< In its own size, in the current matrix.

private:
    friend class RenderTarget;

    Texture(int width, int height, const uint8_t* pixels);  ///< Null for clear black.

    int m_width;
    int m_height;
    unsigned m_glName = 0;
    int m_glContext;  // the one that m_glName belongs to
};

}  // namespace engine
