/*
 * Limits the value to the maximum, then writes the text and sets the bar's width.
 */
#include "game/view/widget/ValueBar.h"

#include <algorithm>

#include "platform/engine/base/Log.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/GradientLayer.h"

void ValueBar::show(engine::GradientLayer* bar, engine::Label* text, int32_t value, int32_t maximum) {
    constexpr engine::Size kFull{144, 5};
    // Prevents a division by zero: 0 of 0 is shown as "0/1" with an empty bar. For 60 of 80, the
    // width is 144 * 0.75 = 108.
    maximum = std::max(maximum, 1);
    value = std::min(value, maximum);
    if (text) text->setString(engine::formatted("%d/%d", value, maximum));
    const float share = static_cast<float>(value) / static_cast<float>(maximum);
    if (bar) bar->setContentSize({kFull.width * share, kFull.height});
}
