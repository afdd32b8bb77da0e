/*
 * Declares a rising number with a choice of three styles, fixed when the step is created.
 */
#pragma once

#include "game/battle/TAVAniControlRisingNumber.h"

/// Shows how many points a fighter has got back.
class TAVAniControlShowNumber : public TAVAniControlRisingNumber {
public:
    // The values are indices into the list of pictures in play, so both must keep the same order.
    enum Style { Damage = 0, Healing = 1, Magic = 2 };

    static TAVAniControlShowNumber* create(int8_t position, int32_t value, Style style);

protected:
    const char* getName() const override { return "TAVAniControlShowNumber"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlShowNumber(int8_t position, int32_t value, Style style)
        : TAVAniControlRisingNumber(position, value), m_style(style) {}

    const Style m_style;
};
