#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Quad.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Texture;

/// Shows a picture, centred on its position. Without a picture it has no size and draws nothing. The picture
/// is always drawn at its own size times the scale: `setContentSize` moves it, but doesn't make it larger or
/// smaller.
class Sprite : public Node {
public:
    static Sprite* create();
    /// Null when the picture is missing. Rectangles count pixels from the top left.
    static Sprite* create(const std::string& path);
    static Sprite* create(const std::string& path, const Rect& part);
    static Sprite* create(Texture* texture);
    static Sprite* create(Texture* texture, const Rect& part);
    Sprite();
    ~Sprite() override;

    /// Shows the whole new picture at its size; a missing one changes nothing.
    void setPicture(const std::string& path);
    void setTexture(Texture* texture);
    void setTexture(Texture* texture, const Rect& part);
    Texture* texture() const { return m_texture; }

    void setFlipX(bool flipped) { m_flipX = flipped; }
    void setFlipY(bool flipped) { m_flipY = flipped; }
    void setBlendFunc(const BlendFunc& blend) { m_blend = blend; }

    void draw() override;

private:
    Ref<Texture> m_texture;
    Rect m_part;
    BlendFunc m_blend;
    bool m_flipX = false;
    bool m_flipY = false;
};

}  // namespace engine
