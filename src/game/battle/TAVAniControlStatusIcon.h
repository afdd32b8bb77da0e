#pragma once

#include "game/battle/TAVFighterControl.h"

/// Shows the icon of a status, large, over a fighter for a moment. The status has just come or gone.
class TAVAniControlStatusIcon : public TAVInstantControl {
protected:
    /// `status` is the character of the icon in the sheet (TAVBattleAniHelper::getStatusCharacter).
    TAVAniControlStatusIcon(int8_t position, char status) : TAVInstantControl(position), m_status(status) {}

    void addFields(RecordText& text) const override;
    static constexpr float ABOVE = 100, ON_THE_FIGHTER = 0;  // heights above the feet
    /// The icon moves and shrinks, and then fades.
    void showIcon(float fromHeight, float toHeight, float toScale) const;

private:
    const char m_status;
};
