#pragma once

#include "platform/engine/tree/Layer.h"

namespace engine {

/// A layer filled with one colour, clear at first. `setColor` and `setOpacity` change the fill only.
class ColorLayer : public Layer {
public:
    static ColorLayer* create(const Color4& color, float width, float height);
    static ColorLayer* create(const Color4& color = {0, 0, 0, 0});  ///< As large as the window.
    ColorLayer();

    void setFill(const Color4& color);  ///< Colour and opacity.

    void draw() override;
};

}  // namespace engine
