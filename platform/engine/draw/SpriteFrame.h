#pragma once

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

namespace engine {

/// A part of a texture, in pixels from its top left.
class SpriteFrame : public Object {
public:
    static SpriteFrame* create(Texture* texture, const Rect& part);

    Texture* texture() const { return m_texture; }
    const Rect& part() const { return m_part; }

private:
    Ref<Texture> m_texture;
    Rect m_part;
};

}  // namespace engine
