#pragma once

#include "platform/engine/tree/Layer.h"

namespace engine {

/// A layer filled with one colour. `setColor` and `setOpacity` change the fill only.
class ColorLayer : public Layer {
public:
    static ColorLayer* create(const Color4& color, float width, float height);
    static ColorLayer* create(const Color4& color = {0, 0, 0, 0});  ///< As large as the window.

    void draw() override;

protected:
    void setFill(const Color4& color);
};

}  // namespace engine
