/*
 * Gathers quads that share one texture and hands them to the renderer in a single call. The
 * capacity is a number kept beside the vector: append doubles it when the quads reach it, and
 * resize cuts off the quads beyond it. Drawing leaves the quads in place, so the same ones are
 * drawn again until clear is called.
 */
#include "platform/engine/draw/TextureAtlas.h"

#include <GLES2/gl2.h>

#include <algorithm>

#include "platform/engine/draw/Program.h"
#include "platform/engine/draw/Renderer.h"

namespace engine {

namespace {

/// The game may have set it by GL's own calls.
BlendFunc presentBlendFunc() {
    // With blending off the source replaces what is there, which is the same as ONE and ZERO.
    if (!glIsEnabled(GL_BLEND)) return {GL_ONE, GL_ZERO};
    int source = 0, destination = 0;
    glGetIntegerv(GL_BLEND_SRC_RGB, &source);
    glGetIntegerv(GL_BLEND_DST_RGB, &destination);
    return {static_cast<unsigned>(source), static_cast<unsigned>(destination)};
}

}  // namespace

bool TextureAtlas::init(Texture* texture, int capacity) {
    setTexture(texture);
    resize(capacity);
    return texture;
}

void TextureAtlas::append(const Quad& quad) {
    // Capacity 0 grows to 1, then to 2, 4 and 8.
    if (count() == m_capacity) resize(std::max(1, m_capacity * 2));
    m_quads.push_back(quad);
}

void TextureAtlas::resize(int capacity) {
    m_capacity = std::max(capacity, 0);
    if (count() > m_capacity) m_quads.resize(static_cast<size_t>(m_capacity));
    m_quads.reserve(static_cast<size_t>(m_capacity));
}

void TextureAtlas::draw() {
    Renderer* renderer = Renderer::instance();
    if (!m_texture || renderer->glContext() == 0) return;
    const Matrix matrix = Program::pretransformed()->isInUse() ? Matrix{} : renderer->modelView();
    renderer->draw(m_texture->glName(), m_quads, presentBlendFunc(), matrix);
    renderer->flush();
}

}  // namespace engine
