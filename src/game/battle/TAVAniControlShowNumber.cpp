/*
 * Shows a number in the picture of its style, at plain size and behind the special effects.
 */
#include "game/battle/TAVAniControlShowNumber.h"

#include "game/battle/TAVAniControlConfig.h"
#include "game/data/RecordText.h"

using namespace TAVAniControlConfig;

TAVAniControlShowNumber* TAVAniControlShowNumber::create(int8_t position, int32_t value, Style style) {
    return engine::autoreleased(new TAVAniControlShowNumber(position, value, style));
}

void TAVAniControlShowNumber::addFields(RecordText& text) const {
    TAVAniControlRisingNumber::addFields(text);
    text.add("m_style", m_style);
}

void TAVAniControlShowNumber::play() {
    constexpr const char* kPictures[] = {"battle_number1.png", "battle_number2.png", "battle_number3.png"};
    constexpr float kFade = 0.4f, kVariance = sShowNumberPositionVariance;
    // The style is the index: Healing, 1, takes battle_number2.png. The number rises for 0.8
    // seconds, then fades where it stands for 0.4, so it is gone after 1.2.
    const Look look{kPictures[m_style], 1, SkillEffect, sShowNumberDuration, kFade};
    const float x = between(-kVariance, kVariance);
    showNumber(look, {x, between(-kVariance, kVariance)});
}
