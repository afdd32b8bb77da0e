#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {

/// The shader that everything is drawn with: textured, coloured quads.
class Program {
public:
    /// The inputs of the shader, by their GL numbers.
    enum Attribute : unsigned { Position, Color, TexCoord };

    void build();  ///< Once in each GL context.
    void use(const Matrix& projection) const;

private:
    unsigned m_glName = 0;
    int m_matrixUniform = -1;
};

}  // namespace engine
