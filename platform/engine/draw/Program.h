#pragma once

namespace engine {

/// A shader for textured, coloured quads. Both live as long as the process.
///
/// The renderer draws every command with the first one and multiplies the vertices itself, so that quads of
/// different nodes share a call. They differ for what is drawn at once, as TextureAtlas::draw does.
class Program {
public:
    static Program* pretransformed();  ///< The vertices are already multiplied by the command's matrix.
    static Program* withModelView();   ///< The shader multiplies them by the current matrix.

    void use();
    void setBuiltInUniforms();  ///< The matrices of this moment.
    bool isInUse() const;       ///< The last `use` was this one's. What the renderer does doesn't count.

    /// Where vertices go.
    enum Attribute : unsigned { Position, Color, TexCoord };

private:
    friend class Renderer;

    explicit Program(bool transforms) : m_transforms(transforms) {}

    void bind();
    void build();

    bool m_transforms;
    unsigned m_glName = 0;
    int m_glContext = 0;  // the one that m_glName belongs to
    int m_matrixUniform = -1;
};

}  // namespace engine
