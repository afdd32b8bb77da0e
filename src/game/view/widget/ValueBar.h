#pragma once

#include <cstdint>

namespace engine {
class GradientLayer;
class Label;
}  // namespace engine

/// Shows an amount as a text, "60/80", and as a thin bar. The text or the bar may be null.
class ValueBar {
public:
    static void show(engine::GradientLayer* bar, engine::Label* text, int32_t value, int32_t maximum);
};
