#pragma once

#include "game/view/item/SkillDetail.h"

/// Details of a player's skill, with the values and the costs of its next level. The player learns the skill
/// here.
class PanelPlayerSkillInfo : public SkillDetailView<PanelPlayerSkillInfo> {
public:
    /// A skill that isn't learned has level 0. Null shows nothing.
    void refreshViewBySkillLevel(TAVSkill* skill);

    /// True when the skill isn't learned, and the player's level is too low for it.
    static bool isLocked(const TAVSkill& skill);

protected:
    void onStudyPressed() override;
    void onClosePressed() override {}  // the page always shows a skill
};
