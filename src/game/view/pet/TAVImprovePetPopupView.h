/*
 * Hands the pet and each refresh on to its single page.
 */
#pragma once

#include "game/view/pet/PanelImprovePet.h"
#include "game/view/pet/PetPopup.h"

/// Makes a pet stronger with items.
class TAVImprovePetPopupView : public PetPopup<TAVImprovePetPopupView, PanelImprovePet> {
public:
    static constexpr int TAG = 1004;
    TAVImprovePetPopupView() : PetPopup("强化") {}

    // The open template in TAVPetScene.cpp calls this by name, so it must keep its name and
    // parameter.
    void setData(TAVPet* pet) { getPage()->setData(pet); }
    void refreshView() { getPage()->refreshView(); }
    void onPetsChanged() override { refreshView(); }
};
