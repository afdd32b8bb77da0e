/*
 * Hands a pet to its PanelResetPet page, and leaves it to the callers of refreshView to have it
 * redrawn.
 */
#pragma once

#include "game/view/pet/PanelResetPet.h"
#include "game/view/pet/PetPopup.h"

/// Makes a pet young again.
class TAVResetPetPopupView : public PetPopup<TAVResetPetPopupView, PanelResetPet> {
public:
    static constexpr int TAG = 1002;
    TAVResetPetPopupView() : PetPopup("还童") {}

    void setData(TAVPet* pet) { getPage()->setData(pet); }
    void refreshView() { getPage()->refreshView(); }
};
