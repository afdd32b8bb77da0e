#pragma once

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"

namespace engine {

/// Source and destination factor, as GL numbers them.
struct BlendFunc {
    unsigned source = 770;       // source alpha
    unsigned destination = 771;  // one minus source alpha

    bool operator==(const BlendFunc&) const = default;
};

/// Brightens what lies behind: sparks and glows.
constexpr BlendFunc kAddLight{770, 1};

/// One corner of a quad, as the GPU reads it.
struct Vertex {
    float x = 0;
    float y = 0;
    float z = 0;
    Color4 color;
    float u = 0;
    float v = 0;  ///< 0 is the top row of a picture.
};

struct Quad {
    Vertex topLeft;
    Vertex bottomLeft;
    Vertex topRight;
    Vertex bottomRight;

    /// An upright rectangle (y up) that shows a part of a texture; (0, 0, 1, 1) is all of it.
    static Quad of(const Rect& place, const Rect& texture, const Color4& color) {
        const auto vertex = [&color](float x, float y, float u, float v) {
            return Vertex{x, y, 0, color, u, v};
        };
        return {vertex(place.minX(), place.maxY(), texture.minX(), texture.minY()),
                vertex(place.minX(), place.minY(), texture.minX(), texture.maxY()),
                vertex(place.maxX(), place.maxY(), texture.maxX(), texture.minY()),
                vertex(place.maxX(), place.minY(), texture.maxX(), texture.maxY())};
    }
};

}  // namespace engine
