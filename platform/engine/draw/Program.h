#pragma once

namespace engine {

/// A shader for textured, coloured quads. Both live as long as the process.
class Program {
public:
    static Program* pretransformed();  ///< The vertices are already multiplied by the command's matrix.
    static Program* withModelView();   ///< The shader multiplies them by the current matrix.

    void use();
    void setBuiltInUniforms();

private:
    friend class Renderer;

    unsigned m_glName = 0;
    bool m_transforms = false;
};

}  // namespace engine
