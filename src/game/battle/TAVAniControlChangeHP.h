#pragma once

#include "game/battle/TAVFighterControl.h"

/// Draws the bars over the fighters anew, after a blow or a cure.
class TAVAniControlChangeHP : public TAVInstantControl {
public:
    static TAVAniControlChangeHP* create(int8_t position, int32_t change);

protected:
    const char* getName() const override { return "TAVAniControlChangeHP"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlChangeHP(int8_t position, int32_t change)
        : TAVInstantControl(position), m_changeValue(change) {}

    const int32_t m_changeValue;
};
