#pragma once

#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Quad.h"
#include "platform/engine/draw/Texture.h"

namespace engine {

/// Quads that share one texture, gathered to be drawn together.
class TextureAtlas : public Object {
public:
    bool init(Texture* texture, int capacity);
    void setTexture(Texture* texture) { m_texture = texture; }
    Texture* texture() const { return m_texture; }

    void append(const Quad& quad);  ///< Grows when full.
    int count() const { return static_cast<int>(m_quads.size()); }
    int capacity() const { return m_capacity; }
    void resize(int capacity);  ///< Quads beyond the new capacity go.
    void clear() { m_quads.clear(); }
    const Quad* quads() const { return m_quads.data(); }

    void draw();  ///< At once, with the program in use and GL's present blending.

private:
    Ref<Texture> m_texture;
    std::vector<Quad> m_quads;
    int m_capacity = 0;
};

}  // namespace engine
