#pragma once

#include "game/view/item/SkillDetail.h"

/// A skill of the player, with what its next level does and takes. The player learns it here.
class PanelPlayerSkillInfo : public SkillDetailView<PanelPlayerSkillInfo> {
public:
    /// The skill is on level 0 while it isn't learned. Null shows nothing.
    void refreshViewBySkillLevel(TAVSkill* skill);

    /// Not learned, and the player's level doesn't allow for it yet.
    static bool isLocked(const TAVSkill& skill);

protected:
    void onStudyPressed() override;
    void onClosePressed() override {}  // the page always shows one
};
