#pragma once

#include <cstdint>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"

namespace engine {

class Image;

/// A picture on the GPU. When the GL context in which it was made is gone, it keeps its size, and its GL name
/// is 0.
class Texture : public Object {
public:
    static Texture* create(const Image* image);          ///< Null for an empty image.
    static Texture* createEmpty(int width, int height);  ///< Filled later, part by part.
    ~Texture() override;

    int pixelWidth() const { return m_width; }
    int pixelHeight() const { return m_height; }
    Size size() const { return {static_cast<float>(m_width), static_cast<float>(m_height)}; }
    /// Turns a rectangle of pixels, counted from the top left, into texture coordinates.
    Rect partOf(const Rect& pixels) const;
    unsigned glName() const;
    /// Replaces the pixels from (x, y) on, counted from the top left. Quads that were issued before, but
    /// aren't drawn yet, show the new pixels.
    void replace(int x, int y, const Image& part);
    void drawAt(const Point& lowerLeft);  ///< In its own size, in the current matrix.

private:
    friend class RenderTarget;

    Texture(int width, int height, const uint8_t* pixels);  ///< Null: transparent black.

    int m_width;
    int m_height;
    unsigned m_glName = 0;
    int m_glContext;  // in which m_glName is valid
};

}  // namespace engine
