/*
 * Declares an instant step that is created with a position and the number of a skill, and does its
 * work in play().
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// The effect of a skill plays once on a fighter.
class TAVAniControlSkillEffect : public TAVInstantControl {
public:
    static TAVAniControlSkillEffect* create(int8_t position, int32_t fileID);

protected:
    const char* getName() const override { return "TAVAniControlSkillEffect"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlSkillEffect(int8_t position, int32_t fileID)
        : TAVInstantControl(position), m_skillID(fileID) {}

    // Picks the effect file as well as the sound.
    const int32_t m_skillID;
};
