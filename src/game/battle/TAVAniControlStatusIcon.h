#pragma once

#include "game/battle/TAVFighterControl.h"

/// The sign of a status, large over a fighter for a moment, while the status comes or goes.
class TAVAniControlStatusIcon : public TAVInstantControl {
protected:
    /// The character is that of the status in the sheet of icons.
    TAVAniControlStatusIcon(int8_t position, char status) : TAVInstantControl(position), m_status(status) {}

    void addFields(RecordText& text) const override;
    static constexpr float ABOVE = 100, ON_THE_FIGHTER = 0;  // heights
    /// Moves and shrinks on its way, and fades there.
    void showIcon(float fromHeight, float toHeight, float toScale) const;

private:
    const char m_status;
};
