#pragma once

#include "platform/engine/base/Color.h"

namespace engine {
class ColorLayer;
class GradientLayer;
}  // namespace engine

/// Layers in random colours, as large as the screen. The colours help to tell pages apart.
class RandomColors {
public:
    static engine::Color4 color();  ///< Opaque.
    static engine::ColorLayer* createLayer();
    static engine::GradientLayer* createGradient();
};
