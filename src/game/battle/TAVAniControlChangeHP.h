#pragma once

#include "game/battle/TAVFighterControl.h"

/// A blow or a cure has landed: what stands over the fighters is drawn anew.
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
