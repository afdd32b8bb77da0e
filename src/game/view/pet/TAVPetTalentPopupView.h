/*
 * Hands a pet to its PanelPetTalent page, and resets this page each time onPetsChanged reports
 * that the pets are different.
 */
#pragma once

#include "game/view/pet/PanelPetTalent.h"
#include "game/view/pet/PetPopup.h"

/// Gives a pet pills for its talent.
class TAVPetTalentPopupView : public PetPopup<TAVPetTalentPopupView, PanelPetTalent> {
public:
    static constexpr int TAG = 1006;
    TAVPetTalentPopupView() : PetPopup("宠物资质") {}

    void setPet(TAVPet* pet) { getPage()->setPet(pet); }
    void updateView() { getPage()->resetView(); }
    void onPetsChanged() override { updateView(); }
};
