#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/item/SkillDetail.h"
#include "game/view/widget/PressGuard.h"

/// A skill of a pet, over its card. Books raise it to the next level.
class PanelpetSkillDetail : public SkillDetailView<PanelpetSkillDetail> {
public:
    PanelpetSkillDetail() { setTouchEnabled(true); }

    void refreshViewBySkill(TAVSkill* skill, TAVPet* pet);  ///< Without a pet it is still the last one's.

    void onLoadCompleted() override;
    /// Nothing beneath it hears one.
    bool onTouchBegan(engine::Touch* touch, engine::Event* event) override;

protected:
    void onStudyPressed() override;
    void onClosePressed() override;

private:
    void showCosts();

    engine::Ref<TAVPet> m_pet;
    PressGuard m_studyGuard;
};
