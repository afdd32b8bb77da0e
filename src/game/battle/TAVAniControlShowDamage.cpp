/*
 * Shows lost hit points as a rising number in front of the special effects. play sets the look and
 * a random offset; the base class does the rest.
 */
#include "game/battle/TAVAniControlShowDamage.h"

#include "game/battle/TAVAniControlConfig.h"
#include "game/data/RecordText.h"

using namespace TAVAniControlConfig;

TAVAniControlShowDamage* TAVAniControlShowDamage::create(int8_t position, int32_t value, Weight weight) {
    return engine::autoreleased(new TAVAniControlShowDamage(position, value, weight));
}

void TAVAniControlShowDamage::addFields(RecordText& text) const {
    TAVAniControlRisingNumber::addFields(text);
    text.add("m_isCritical", m_isCritical);
}

void TAVAniControlShowDamage::play() {
    constexpr float kFade = sShowNumberDuration / 3, kVariance = sShowNumberPositionVariance;
    // The number stays full for 0.53 seconds and fades for 0.27, so it is gone after 0.8, just
    // when the rise ends.
    const Look look{"battle_number1.png", m_isCritical ? 1.5f : 1.2f, SpecialEffect, 2 * kFade, kFade};
    // Critical numbers never stand on the right, where the special effect shows
    const float x = between(-kVariance, m_isCritical ? 0 : kVariance);
    showNumber(look, {x, between(-kVariance, kVariance)});
}
