#pragma once

#include <initializer_list>

#include "game/view/widget/Texts.h"

/// Gives labels the thin black outline that all texts about payments have.
inline void outline(std::initializer_list<engine::Label*> labels) {
    constexpr engine::Color3 kBlack{0, 0, 0};
    constexpr float kWidth = 0.8f;
    for (engine::Label* label : labels) Texts::setLabelTTFStroke(label, kBlack, kWidth);
}
