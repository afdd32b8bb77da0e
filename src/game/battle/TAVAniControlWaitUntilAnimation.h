/*
 * Declares a step that checks the fighter's current animation at each update and ends on a match.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// Waits until a fighter plays a motion, at most 6 seconds.
class TAVAniControlWaitUntilAnimation : public TAVFighterControl {
public:
    static TAVAniControlWaitUntilAnimation* create(int8_t position, int animationID);

    void update(float seconds) override;

protected:
    const char* getName() const override { return "TAVAniControlWaitUntilAnimation"; }

private:
    TAVAniControlWaitUntilAnimation(int8_t position, int animationID)
        : TAVFighterControl(position), m_animationID(animationID) {}

    const int m_animationID;
    // Counts down in update(), so a motion that never comes can't block the battle.
    float m_secondsLeft = 6;
};
