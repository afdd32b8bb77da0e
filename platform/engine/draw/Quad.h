#pragma once

#include "platform/engine/base/Color.h"

namespace engine {

/// Source and destination factor, as GL numbers them.
struct BlendFunc {
    unsigned source = 770;       // source alpha
    unsigned destination = 771;  // one minus source alpha

    bool operator==(const BlendFunc&) const = default;
};

/// As the GPU reads it.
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
};

}  // namespace engine
