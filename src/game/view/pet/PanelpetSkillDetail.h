#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/item/SkillDetail.h"
#include "game/view/widget/PressGuard.h"

/// The details of a pet's skill. They cover the pet's card. The player can use books to raise the skill to
/// the next level.
class PanelpetSkillDetail : public SkillDetailView<PanelpetSkillDetail> {
public:
    PanelpetSkillDetail() { setTouchEnabled(true); }

    void refreshViewBySkill(TAVSkill* skill, TAVPet* pet);  ///< With a null pet, the last pet stays.

    void onLoadCompleted() override;
    /// Keeps touches on this view from the views below.
    bool onTouchBegan(engine::Touch* touch) override;

protected:
    void onStudyPressed() override;
    void onClosePressed() override;

private:
    void showCosts();

    engine::Ref<TAVPet> m_pet;
    PressGuard m_studyGuard;
};
