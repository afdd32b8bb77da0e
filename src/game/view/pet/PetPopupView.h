#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/pet/PetListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelPetAttrBase;
class PanelPetSkillList;

/// A pet with its values and its skills, each on a page of its own.
class PetPopupView : public TAVBasePopupView, public PetListener {
public:
    static constexpr int TAG = 1000;

    static PetPopupView* create();
    PetPopupView();

    void setData(TAVPet* pet);
    void refreshContent();
    void onPetsChanged() override { refreshContent(); }

private:
    engine::Ref<PanelPetAttrBase> m_attributes;
    engine::Ref<PanelPetSkillList> m_skills;
    engine::Ref<TAVPet> m_pet;
};
