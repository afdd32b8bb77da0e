/*
 * Collects quads in CPU memory and sends them to GL in batches. `draw` transforms the vertices at
 * once and extends the last batch, or opens a new one when texture, blending or clipping changes.
 * `flush` uploads all vertices together and makes one GL call for each batch. The top of
 * m_surfaces decides where quads land, so the surface may only change after a flush. Without a GL
 * context no batches are gathered, which keeps `flush` from calling GL.
 */
#include "platform/engine/draw/Renderer.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cmath>
#include <cstddef>

#include "platform/engine/tree/Window.h"

namespace engine {

namespace {

constexpr int kVerticesPerQuad = 4;
constexpr int kIndicesPerQuad = 6;
constexpr int kQuadsPerCall = 65536 / kVerticesPerQuad;  // as far as a 16-bit index reaches

// The corners follow the member order of Quad: top left, bottom left, top right, bottom right.
// Each quad becomes the triangles 0-1-2 and 2-1-3. The last quad starts at 16383 * 4 = 65532, so
// its highest index is 65535, the largest that 16 bits hold.
unsigned createIndexBuffer() {
    std::vector<uint16_t> indices;
    indices.reserve(kQuadsPerCall * kIndicesPerQuad);
    for (int first = 0; first < kQuadsPerCall * kVerticesPerQuad; first += kVerticesPerQuad) {
        for (int corner : {0, 1, 2, 2, 1, 3}) indices.push_back(static_cast<uint16_t>(first + corner));
    }
    unsigned name = 0;
    glGenBuffers(1, &name);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, name);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * sizeof(uint16_t)),
                 indices.data(), GL_STATIC_DRAW);
    return name;
}

unsigned createWhiteTexture() {
    constexpr uint8_t kWhite[] = {255, 255, 255, 255};
    unsigned name = 0;
    glGenTextures(1, &name);
    glBindTexture(GL_TEXTURE_2D, name);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, 1, 1, 0, GL_RGBA, GL_UNSIGNED_BYTE, kWhite);
    // The default minifying filter needs mipmaps. With only level 0 the texture would be
    // incomplete and would sample as black.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
    return name;
}

/// Lets the vertices of the bound buffer begin at this quad.
void pointAttributesAt(int quad) {
    // With a buffer bound to GL_ARRAY_BUFFER, GL takes these pointers as byte offsets into it.
    const auto offset = [quad](size_t member) {
        return reinterpret_cast<const void*>(quad * sizeof(Quad) + member);
    };
    constexpr GLsizei kStride = sizeof(Vertex);
    glVertexAttribPointer(Program::Position, 2, GL_FLOAT, GL_FALSE, kStride, offset(offsetof(Vertex, x)));
    // Normalizing turns the bytes 0..255 into 0..1 for the shader.
    glVertexAttribPointer(Program::Color, 4, GL_UNSIGNED_BYTE, GL_TRUE, kStride,
                          offset(offsetof(Vertex, color)));
    glVertexAttribPointer(Program::TexCoord, 2, GL_FLOAT, GL_FALSE, kStride, offset(offsetof(Vertex, u)));
}

// Moving the vertices here, and not in the shader, lets quads with different matrices share a
// batch. Only x and y change; the rest is copied.
void transformVertices(const Matrix& matrix, const Vertex* from, int count, Vertex* to) {
    for (int i = 0; i < count; ++i) {
        const Point place = matrix.apply(Point{from[i].x, from[i].y});
        to[i] = from[i];
        to[i].x = place.x;
        to[i].y = place.y;
    }
}

}  // namespace

Renderer* Renderer::instance() {
    static Renderer* const renderer = new Renderer;  // never destroyed: static destructors still ask it
    return renderer;
}

// ---- Gathering

void Renderer::draw(unsigned glTexture, std::span<const Quad> quads, const BlendFunc& blend) {
    draw(glTexture, quads, blend, modelView());
}

void Renderer::draw(unsigned glTexture, std::span<const Quad> quads, const BlendFunc& blend,
                    const Matrix& matrix) {
    if (quads.empty()) return;
    ++m_commands;
    // The call has been counted by now, though its quads are dropped.
    if (!m_glContext || glTexture == 0) return;
    // The clipping is taken when the quads are issued, so changing the window's scissor later
    // doesn't affect them.
    const Scissor scissor = currentScissor();
    while (!quads.empty()) {
        // Quads are split where 16-bit indices run out, every 16384 quads. With 16380 pending and
        // 10 new ones, the first round takes 4. The second finds inThisCall at 0, opens a batch at
        // quad 16384 even if the state is the same, and takes the other 6.
        const int inThisCall = m_quads % kQuadsPerCall;
        const int count = std::min(static_cast<int>(quads.size()), kQuadsPerCall - inThisCall);
        const Batch* last = m_batches.empty() || inThisCall == 0 ? nullptr : &m_batches.back();
        if (!last || last->texture != glTexture || last->blend != blend || last->scissor != scissor) {
            m_batches.push_back({glTexture, blend, scissor, m_quads, 0});
        }
        m_batches.back().quads += count;
        transformVertices(matrix, &quads[0].topLeft, count * kVerticesPerQuad, append(count));
        quads = quads.subspan(static_cast<size_t>(count));
    }
}

// Reserves room for the quads behind the pending ones and returns their first vertex. The pointer
// holds only until the next call, since growing may move the vector. Growth at least doubles the
// size, so that many small draws rarely reallocate.
Vertex* Renderer::append(int quads) {
    const size_t first = static_cast<size_t>(m_quads) * kVerticesPerQuad;
    m_quads += quads;
    const size_t needed = static_cast<size_t>(m_quads) * kVerticesPerQuad;
    if (m_vertices.size() < needed) m_vertices.resize(std::max(needed, m_vertices.size() * 2));
    return &m_vertices[first];
}

// Without clipping, the result is the default value, so such batches compare equal and can merge.
Renderer::Scissor Renderer::currentScissor() const {
    const Window* window = Window::instance();
    if (!window->isScissorOn()) return {};
    const Rect clip = m_surfaces.back().toPixels().apply(window->scissor());
    const auto pixel = [](float edge) { return static_cast<int>(std::lround(edge)); };
    // The edges are rounded, not the size, so clips that share an edge in points also share it in
    // pixels. Edges at 10.4 and 20.6 give left 10 and width 11. Sizes stop at 0 because glScissor
    // rejects negative ones.
    const int left = pixel(clip.minX()), bottom = pixel(clip.minY());
    return {true, left, bottom, std::max(pixel(clip.maxX()) - left, 0),
            std::max(pixel(clip.maxY()) - bottom, 0)};
}

// ---- Drawing

void Renderer::beginFrame() {
    m_batches.clear();
    m_quads = 0;
    m_commands = 0;
    m_drawCalls = 0;
    clear({0, 0, 0, 1});
}

void Renderer::clear(const Color4F& color) {
    if (!m_glContext) return;
    glBindFramebuffer(GL_FRAMEBUFFER, m_surfaces.back().frameBuffer);
    // glClear respects the scissor test, so a leftover clip would leave part of the surface
    // uncleared.
    glDisable(GL_SCISSOR_TEST);
    glClearColor(color.r, color.g, color.b, color.a);
    glClear(GL_COLOR_BUFFER_BIT);
}

// Draws the pending batches in the order of issue onto the current surface, then starts again from
// quad 0. The vertices keep their memory for reuse.
void Renderer::flush() {
    if (m_batches.empty()) return;
    const Surface& surface = m_surfaces.back();
    glBindFramebuffer(GL_FRAMEBUFFER, surface.frameBuffer);
    glViewport(static_cast<int>(surface.viewport.minX()), static_cast<int>(surface.viewport.minY()),
               static_cast<int>(surface.viewport.size.width), static_cast<int>(surface.viewport.size.height));
    m_program.use(projection());
    uploadVertices();
    glActiveTexture(GL_TEXTURE0);
    glEnable(GL_BLEND);

    const Batch* before = nullptr;  // the state of the last batch needn't be set again
    for (const Batch& batch : m_batches) {
        const int inThisCall = batch.firstQuad % kQuadsPerCall;
        // `draw` opens a batch at every multiple of 16384, and the first batch starts at quad 0.
        // So this moves the attributes exactly when the indices start over.
        if (inThisCall == 0) pointAttributesAt(batch.firstQuad);
        if (!before || batch.scissor != before->scissor) apply(batch.scissor);
        if (!before || batch.blend != before->blend) apply(batch.blend);
        if (!before || batch.texture != before->texture) glBindTexture(GL_TEXTURE_2D, batch.texture);
        // The offset is in bytes of the index buffer: a batch that starts at quad 16387 has
        // inThisCall 3 and begins at 3 * 6 * 2 = 36.
        glDrawElements(GL_TRIANGLES, batch.quads * kIndicesPerQuad, GL_UNSIGNED_SHORT,
                       reinterpret_cast<const void*>(inThisCall * kIndicesPerQuad * sizeof(uint16_t)));
        before = &batch;
    }
    m_drawCalls += static_cast<int>(m_batches.size());
    m_batches.clear();
    m_quads = 0;
}

void Renderer::apply(const Scissor& scissor) {
    if (scissor.on) {
        glEnable(GL_SCISSOR_TEST);
        glScissor(scissor.x, scissor.y, scissor.width, scissor.height);
    } else {
        glDisable(GL_SCISSOR_TEST);
    }
}

void Renderer::apply(const BlendFunc& blend) {
    // Alpha counts how much of a pixel is covered. So an opaque frame stays opaque, and a picture gets the
    // alpha of the things that are drawn into it.
    glBlendFuncSeparate(blend.source, blend.destination, GL_ONE, blend.destination);
}

void Renderer::uploadVertices() {
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, m_indexBuffer);
    glBindBuffer(GL_ARRAY_BUFFER, m_vertexBuffer);
    // m_vertices may be longer than what is pending, so the size comes from m_quads.
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(m_quads * sizeof(Quad)), m_vertices.data(),
                 GL_STREAM_DRAW);
    for (unsigned attribute : {Program::Position, Program::Color, Program::TexCoord}) {
        glEnableVertexAttribArray(attribute);
    }
}

// ---- Surfaces

Transform Renderer::Surface::toPixels() const {
    // The lower left corner of `points` lands on that of the viewport. With scale 2, points from
    // -10 and a viewport from 20, the shift is 20 + 10 * 2 = 40, and -10 maps to 20. For a picture
    // both rectangles are equal, so nothing changes.
    const float scaleX = viewport.size.width / points.size.width;
    const float scaleY = viewport.size.height / points.size.height;
    return {scaleX,
            0,
            0,
            scaleY,
            viewport.minX() - points.minX() * scaleX,
            viewport.minY() - points.minY() * scaleY};
}

float Renderer::pointsPerPixel() const {
    const Transform toPixels = m_surfaces.back().toPixels();
    // The smaller scale gives the larger result, which is enough in both directions: scales of 2
    // and 1.5 give 1 / 1.5, about 0.67 points.
    return 1 / std::min(toPixels.a, toPixels.d);
}

Matrix Renderer::projection() const {
    const Rect& points = m_surfaces.back().points;
    // With points from 0 to 480, x = 0 becomes -1 and x = 480 becomes 480 * 2 / 480 - 1 = 1.
    const float scaleX = 2 / points.size.width, scaleY = 2 / points.size.height;
    return {scaleX, 0, 0, scaleY, -1 - points.minX() * scaleX, -1 - points.minY() * scaleY};
}

void Renderer::beginPicture(unsigned frameBuffer, int width, int height, const Color4F& clearColor) {
    // Pending quads belong to the surface below, so they are drawn before the new one is pushed.
    // `clear` works on the top surface and therefore comes after the push.
    flush();
    Window* window = Window::instance();
    const Rect all(0, 0, static_cast<float>(width), static_cast<float>(height));
    m_surfaces.push_back({frameBuffer, all, all, window->scissor(), window->isScissorOn()});
    window->setScissorOn(false);
    // An identity, not a product with the current matrix, so the picture doesn't inherit the
    // transform of the node being drawn.
    m_matrices.push_back({});
    clear(clearColor);
}

// Reverses `beginPicture`. The flush has to come before the pop, or the picture's quads would land
// on the outer surface. Transforms pushed inside the picture must be popped by then, because
// exactly one matrix is removed here. With only the frame left there is nothing to end.
void Renderer::endPicture() {
    if (m_surfaces.size() == 1) return;
    flush();
    const Surface done = m_surfaces.back();
    m_surfaces.pop_back();
    popTransform();
    Window* window = Window::instance();
    const Rect& clip = done.outerScissor;
    window->setScissor(clip.minX(), clip.minY(), clip.size.width, clip.size.height);
    window->setScissorOn(done.outerScissorOn);
    if (m_glContext) glBindFramebuffer(GL_FRAMEBUFFER, m_surfaces.back().frameBuffer);
}

void Renderer::readPixels(unsigned frameBuffer, int x, int y, int width, int height, uint8_t* pixels) {
    if (!m_glContext) return;
    flush();
    glBindFramebuffer(GL_FRAMEBUFFER, frameBuffer);
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    glReadPixels(x, y, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
    glBindFramebuffer(GL_FRAMEBUFFER, m_surfaces.back().frameBuffer);
    const int rowBytes = width * 4;
    // GL delivers the bottom row first, so rows are swapped from the outside in. With 5 rows, 0
    // and 4 change places, then 1 and 3; row 2 stays.
    for (int top = 0, bottom = height - 1; top < bottom; ++top, --bottom) {
        std::swap_ranges(pixels + top * rowBytes, pixels + (top + 1) * rowBytes, pixels + bottom * rowBytes);
    }
}

void Renderer::setFrame(const Rect& viewport, const Rect& points) {
    // The frame is the front surface, so this reaches it even while a picture is open.
    m_surfaces.front().viewport = viewport;
    m_surfaces.front().points = points;
}

void Renderer::openGl() {
    // The counter isn't reset on closing, so a new context gets a new number, and textures of an
    // earlier one can tell that their names are void.
    m_glContext = ++m_glContextsOpened;
    glGenBuffers(1, &m_vertexBuffer);
    m_indexBuffer = createIndexBuffer();
    m_whiteTexture = createWhiteTexture();
    m_program.build();
}

void Renderer::closeGl() {
    // Pending quads refer to textures of the context that goes away, so they are dropped, not
    // drawn.
    m_batches.clear();
    m_quads = 0;
    m_glContext = 0;  // its objects go with it
}

}  // namespace engine
