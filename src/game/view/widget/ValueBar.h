#pragma once

#include <cstdint>

namespace engine {
class GradientLayer;
class Label;
}  // namespace engine

/// How much there is of something, as "60/80" and as a thin bar. Either may be missing.
class ValueBar {
public:
    static void show(engine::GradientLayer* bar, engine::Label* text, int32_t value, int32_t maximum);
};
