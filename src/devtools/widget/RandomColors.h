#pragma once

#include "platform/engine/base/Color.h"

namespace engine {
class ColorLayer;
class GradientLayer;
}  // namespace engine

/// Layers in colours of chance, which tell one page from the next. They are as large as the screen.
class RandomColors {
public:
    static engine::Color4 color();  ///< Opaque.
    static engine::ColorLayer* createLayer();
    static engine::GradientLayer* createGradient();
};
