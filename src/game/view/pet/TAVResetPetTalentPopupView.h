/*
 * Hands a pet to its PanelResetPetTalent page. The callers choose the moment of a redraw by
 * calling refreshView.
 */
#pragma once

#include "game/view/pet/PanelResetPetTalent.h"
#include "game/view/pet/PetPopup.h"

/// Gives a pet a new random talent.
class TAVResetPetTalentPopupView : public PetPopup<TAVResetPetTalentPopupView, PanelResetPetTalent> {
public:
    static constexpr int TAG = 1008;
    TAVResetPetTalentPopupView() : PetPopup("激发资质 ") {}

    void setData(TAVPet* pet) { getPage()->setData(pet); }
    void refreshView() { getPage()->refreshView(); }
};
