/*
 * Ties a texture to one rectangle of it; a null texture gives no frame.
 */
#include "platform/engine/draw/SpriteFrame.h"

namespace engine {

SpriteFrame* SpriteFrame::create(Texture* texture, const Rect& part) {
    if (!texture) return nullptr;
    auto* frame = autoreleased(new SpriteFrame);
    frame->m_texture = texture;
    frame->m_part = part;
    return frame;
}

}  // namespace engine
