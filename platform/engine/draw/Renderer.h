#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/draw/Quad.h"

namespace engine {

class Program;
class QuadCommand;

/// Puts quads on the screen in the order in which they are issued, and merges neighbours that share their
/// state.
class Renderer {
public:
    static Renderer* instance();

    /// Copies everything: the command can be used again at once.
    void add(const QuadCommand& command);
    void add(const QuadCommand* command) { add(*command); }

    /// The current matrix, readable at any moment of a draw.
    const Matrix& modelView() const { return m_matrices.back(); }
    void pushTransform(const Transform& transform) { m_matrices.push_back(m_matrices.back() * transform); }
    void popTransform() { m_matrices.pop_back(); }
    void pushIdentity() { m_matrices.push_back({}); }

    void beginFrame();
    /// Draws all that was issued so far. Whatever changes GL state calls this first.
    void flush();

    int commandsDrawn() const { return m_commandsOfLastFrame; }  ///< Commands issued in the last frame.
    int glCallsDrawn() const { return m_glCallsOfLastFrame; }    ///< Draw calls that they became.

private:
    Renderer() = default;

    std::vector<Matrix> m_matrices{Matrix{}};
    int m_commands = 0;
    int m_commandsOfLastFrame = 0;
    int m_glCalls = 0;
    int m_glCallsOfLastFrame = 0;
};

}  // namespace engine
