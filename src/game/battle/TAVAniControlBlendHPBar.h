/*
 * Declares the step for a sliding hit point bar.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// Shows for a moment how a fighter's hit points change.
class TAVAniControlBlendHPBar : public TAVInstantControl {
public:
    static TAVAniControlBlendHPBar* create(int8_t position, int32_t hpBefore, int32_t change);

protected:
    const char* getName() const override { return "TAVAniControlBlendHPBar"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlBlendHPBar(int8_t position, int32_t hpBefore, int32_t change);
    void showBar() const;

    // Signed: it is added to the hit points, so a loss is negative.
    const int32_t m_changeValue;
    // Given by the caller; it only sets where the bar starts.
    const int32_t m_hpBefore;
};
