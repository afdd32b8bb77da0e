#pragma once

#include "game/battle/TAVAniControlRisingNumber.h"

/// Shows how many hit points a blow has taken. The number is larger for a critical hit.
class TAVAniControlShowDamage : public TAVAniControlRisingNumber {
public:
    enum Weight : bool { Normal = false, Critical = true };

    static TAVAniControlShowDamage* create(int8_t position, int32_t value, Weight weight = Normal);

protected:
    const char* getName() const override { return "TAVAniControlShowDamage"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlShowDamage(int8_t position, int32_t value, Weight weight)
        : TAVAniControlRisingNumber(position, value), m_isCritical(weight) {}

    const bool m_isCritical;
};
