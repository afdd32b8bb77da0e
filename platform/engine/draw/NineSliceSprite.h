#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class SpriteFrame;
class Texture;

/// A picture for frames of any size: the corners keep their shape, the edges and the middle stretch.
class NineSliceSprite : public Node {
public:
    static NineSliceSprite* create(const std::string& path);  ///< Null when the picture is missing.
    static NineSliceSprite* create(Texture* texture);
    NineSliceSprite();
    ~NineSliceSprite() override;

    void setFrame(SpriteFrame* frame);  ///< Null changes nothing.
    /// The widths and heights of the corners, in pixels. At first they are a third of the picture.
    void setInsets(float left, float top, float right, float bottom);

    /// At first this is the picture's size. Preferred size and content size are the same.
    void setPreferredSize(const Size& size) { setContentSize(size); }
    Size preferredSize() const { return contentSize(); }
    void setContentSize(const Size& size) override;

    void draw() override;

private:
    struct Insets {
        float left = 0;
        float top = 0;
        float right = 0;
        float bottom = 0;
    };

    void show(Texture* texture, const Rect& part);

    Ref<Texture> m_texture;
    Rect m_part;
    Insets m_insets;
    bool m_hasOwnInsets = false;
    bool m_hasOwnSize = false;
};

}  // namespace engine
