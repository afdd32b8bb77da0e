#pragma once

#include <span>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/draw/Program.h"
#include "platform/engine/draw/Quad.h"

namespace engine {

/// Puts quads on the screen in the order in which they are issued, and merges neighbours that share their
/// state into one GL call. The renderer sets all GL state that it needs, so the game may call GL itself.
class Renderer {
public:
    static Renderer* instance();

    /// Issues quads, placed by the current matrix or by a given one.
    void draw(unsigned glTexture, std::span<const Quad> quads, const BlendFunc& blend = {});
    void draw(unsigned glTexture, std::span<const Quad> quads, const BlendFunc& blend, const Matrix& matrix);

    /// The current matrix.
    const Matrix& modelView() const { return m_matrices.back(); }
    void pushTransform(const Transform& transform) { m_matrices.push_back(m_matrices.back() * transform); }
    void popTransform() { m_matrices.pop_back(); }

    void beginFrame();  ///< Clears to black, and drops quads that were never drawn.
    /// Draws everything that was issued so far. Call it before you read pixels or change GL objects.
    void flush();

    int commandsDrawn() const { return m_commands; }  ///< Calls of `draw` since the frame began.
    int glCallsDrawn() const { return m_drawCalls; }  ///< GL calls since the frame began.

    /// A texture of one white pixel, for plain colours.
    unsigned whiteTexture() const { return m_whiteTexture; }
    float pointsPerPixel() const;  ///< On the current surface. No line may be thinner.

    // Surfaces. A picture can be drawn in the middle of a frame. The clipping of the frame is off meanwhile.
    void beginPicture(unsigned frameBuffer, int width, int height, const Color4F& clearColor);
    void endPicture();
    /// Reads a rectangle of the frame (0) or of a picture, after drawing everything that was issued so far.
    /// Each pixel has 4 bytes, and the top row comes first. (x, y) is the rectangle's lower left corner,
    /// counted from the lower left.
    void readPixels(unsigned frameBuffer, int x, int y, int width, int height, uint8_t* pixels);

    // For the window.
    void openGl();
    void closeGl();
    void setFrame(const Rect& viewport, const Rect& points);
    /// The number of the current GL context, counted from 1; 0 while there is none. A GL name is only valid
    /// in the context that made it.
    int glContext() const { return m_glContext; }

private:
    /// Where quads go: the frame or a picture.
    struct Surface {
        unsigned frameBuffer = 0;
        Rect viewport;  // pixels, y up
        Rect points;    // what shows there
        Rect outerScissor;
        bool outerScissorOn = false;

        Transform toPixels() const;
    };

    /// Pixels, as GL takes them.
    struct Scissor {
        bool on = false;
        int x = 0;
        int y = 0;
        int width = 0;
        int height = 0;

        bool operator==(const Scissor&) const = default;
    };

    /// One GL call: neighbours that share their state.
    struct Batch {
        unsigned texture = 0;
        BlendFunc blend;
        Scissor scissor;
        int firstQuad = 0;
        int quads = 0;
    };

    Renderer() = default;

    Matrix projection() const;  ///< From points to GL's -1..1.
    Scissor currentScissor() const;
    Vertex* append(int quads);
    void clear(const Color4F& color);
    void apply(const Scissor& scissor);
    void apply(const BlendFunc& blend);
    void uploadVertices();

    std::vector<Matrix> m_matrices{Matrix{}};
    std::vector<Surface> m_surfaces{Surface{0, {0, 0, 480, 800}, {0, 0, 480, 800}, {}, false}};

    std::vector<Batch> m_batches;
    std::vector<Vertex> m_vertices;  // grows to the needs of the largest frame
    int m_quads = 0;                 // issued and not drawn yet; each has four of the vertices
    int m_commands = 0;
    int m_drawCalls = 0;

    int m_glContext = 0;
    int m_glContextsOpened = 0;
    Program m_program;
    unsigned m_vertexBuffer = 0;
    unsigned m_indexBuffer = 0;
    unsigned m_whiteTexture = 0;
};

}  // namespace engine
