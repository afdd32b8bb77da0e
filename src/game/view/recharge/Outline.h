#pragma once

#include <initializer_list>

#include "game/view/widget/Texts.h"

/// The thin black outline of all that is written about paying.
inline void outline(std::initializer_list<engine::Label*> labels) {
    constexpr engine::Color3 kBlack{0, 0, 0};
    constexpr float kWidth = 0.8f;
    for (engine::Label* label : labels) Texts::setLabelTTFStroke(label, kBlack, kWidth);
}
