/*
 * Draws a rectangle of a texture as a single quad, tinted by the node's colour and opacity. The
 * factories and setters end in `setTexture` with a part, which stores texture and part together
 * and sets the content size to match. A null texture makes the factories that take one return null
 * and leaves an existing sprite unchanged.
 */
#include "platform/engine/draw/Sprite.h"

#include <utility>

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

namespace engine {

Sprite* Sprite::create() {
    return createWithInit<Sprite>();
}

Sprite* Sprite::create(const std::string& path) {
    return create(TextureCache::instance()->load(path));
}

Sprite* Sprite::create(const std::string& path, const Rect& part) {
    return create(TextureCache::instance()->load(path), part);
}

Sprite* Sprite::create(Texture* texture) {
    return texture ? create(texture, {{}, texture->size()}) : nullptr;
}

Sprite* Sprite::create(Texture* texture, const Rect& part) {
    if (!texture) return nullptr;
    Sprite* sprite = create();
    sprite->setTexture(texture, part);
    return sprite;
}

Sprite::Sprite() {
    setAnchor({0.5f, 0.5f});
}

Sprite::~Sprite() = default;

void Sprite::setPicture(const std::string& path) {
    setTexture(TextureCache::instance()->load(path));
}

void Sprite::setTexture(Texture* texture) {
    if (texture) setTexture(texture, {{}, texture->size()});
}

void Sprite::setTexture(Texture* texture, const Rect& part) {
    if (!texture) return;
    m_texture = texture;
    m_part = part;
    setContentSize(part.size);
}

void Sprite::draw() {
    if (!m_texture) return;
    // The quad takes its size from the part, not from the content size, which may have been set to
    // something else.
    Quad quad = Quad::of({{}, m_part.size}, m_texture->partOf(m_part), Color4(color(), opacity()));
    // Flipping swaps texture coordinates and leaves the corners in place, so the sprite's position
    // and outline stay the same. Both flips together turn the picture by 180 degrees.
    if (m_flipX) {
        std::swap(quad.topLeft.u, quad.topRight.u);
        std::swap(quad.bottomLeft.u, quad.bottomRight.u);
    }
    if (m_flipY) {
        std::swap(quad.topLeft.v, quad.bottomLeft.v);
        std::swap(quad.topRight.v, quad.bottomRight.v);
    }
    Renderer::instance()->draw(m_texture->glName(), {&quad, 1}, m_blend);
}

}  // namespace engine
