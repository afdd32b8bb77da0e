/*
 * Draws a picture as a grid of nine quads whose outer strips take their thickness from the insets
 * while the inner ones fill the rest. Creation and setFrame both go through show, which adapts
 * size and insets to the new picture until the caller has set their own. draw cuts the target area
 * and the picture with the same insets and pairs the strips.
 */
#include "platform/engine/draw/NineSliceSprite.h"

#include <algorithm>
#include <array>

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/SpriteFrame.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

namespace engine {

namespace {

/// Where the three strips of one axis begin and end. When the outer two don't fit, they share the length.
std::array<float, 4> cuts(float start, float length, float low, float high) {
    // Length 100 with 20 and 30 gives cuts at 0, 20, 70 and 100. Length 25 halves both strips: 0,
    // 10, 10, 25, with an empty middle. The tiny lower limit avoids dividing by 0 when both are 0.
    const float shrink = std::min(1.f, length / std::max(low + high, 1e-6f));
    return {start, start + low * shrink, start + length - high * shrink, start + length};
}

}  // namespace

NineSliceSprite* NineSliceSprite::create(const std::string& path) {
    return create(TextureCache::instance()->load(path));
}

NineSliceSprite* NineSliceSprite::create(Texture* texture) {
    if (!texture) return nullptr;
    auto* sprite = createWithInit<NineSliceSprite>();
    sprite->show(texture, {{}, texture->size()});
    return sprite;
}

NineSliceSprite::NineSliceSprite() {
    setAnchor({0.5f, 0.5f});
}

NineSliceSprite::~NineSliceSprite() = default;

void NineSliceSprite::setFrame(SpriteFrame* frame) {
    if (frame) show(frame->texture(), frame->part());
}

void NineSliceSprite::show(Texture* texture, const Rect& part) {
    m_texture = texture;
    m_part = part;
    if (!m_hasOwnInsets) {
        // A part of 90 by 60 gets insets of 30 at the left and right and 20 at the top and bottom.
        const Size third = part.size * (1.f / 3);
        m_insets = {third.width, third.height, third.width, third.height};
    }
    // Calls the base directly, since the override would mark the size as the caller's and later
    // frames could no longer change it.
    if (!m_hasOwnSize) Node::setContentSize(part.size);
}

void NineSliceSprite::setInsets(float left, float top, float right, float bottom) {
    m_insets = {left, top, right, bottom};
    m_hasOwnInsets = true;
}

void NineSliceSprite::setContentSize(const Size& size) {
    m_hasOwnSize = true;
    Node::setContentSize(size);
}

void NineSliceSprite::draw() {
    if (!m_texture) return;
    const Size size = contentSize();
    const Insets& in = m_insets;
    const std::array x = cuts(0, size.width, in.left, in.right);
    // y rises from the bottom of the node, so the bottom inset comes first; v falls from the top
    // of the picture, so there the top one does. Row 0 pairs y[0] to y[1] with v[2] to v[3], both
    // cut by the bottom inset.
    const std::array y = cuts(0, size.height, in.bottom, in.top);
    const std::array u = cuts(m_part.minX(), m_part.size.width, in.left, in.right);
    const std::array v = cuts(m_part.minY(), m_part.size.height, in.top, in.bottom);
    const Color4 tint(color(), opacity());

    std::array<Quad, 9> quads;
    Quad* quad = quads.data();
    for (size_t row = 0; row < 3; ++row) {  // from the bottom of the frame, so from the end of the picture
        for (size_t column = 0; column < 3; ++column) {
            const Rect place(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
            const Rect pixels(u[column], v[2 - row], u[column + 1] - u[column], v[3 - row] - v[2 - row]);
            *quad++ = Quad::of(place, m_texture->partOf(pixels), tint);
        }
    }
    Renderer::instance()->draw(m_texture->glName(), quads);
}

}  // namespace engine
