#pragma once

#include "platform/engine/base/Geometry.h"
#include "platform/engine/draw/Quad.h"

namespace engine {

class Program;

/// Textured quads to draw in one go. It borrows the quads until Renderer::add has copied them.
class QuadCommand {
public:
    /// The depth is always 0.
    void init(float depth, unsigned glTexture, Program* program, const BlendFunc& blend, const Quad* quads,
              int count, const Matrix& modelView);

    unsigned glTexture() const { return m_glTexture; }
    Program* program() const { return m_program; }
    const BlendFunc& blend() const { return m_blend; }
    const Quad* quads() const { return m_quads; }
    int count() const { return m_count; }
    const Matrix& modelView() const { return m_modelView; }

private:
    unsigned m_glTexture = 0;
    Program* m_program = nullptr;
    BlendFunc m_blend;
    const Quad* m_quads = nullptr;
    int m_count = 0;
    Matrix m_modelView;
};

}  // namespace engine
