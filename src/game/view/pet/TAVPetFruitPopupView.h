/*
 * Passes the pet on to its fruit page, and resets that page each time the popup is told that the
 * pets have changed.
 */
#pragma once

#include "game/view/pet/PanelPetFruit.h"
#include "game/view/pet/PetPopup.h"

/// Gives a pet fruits.
class TAVPetFruitPopupView : public PetPopup<TAVPetFruitPopupView, PanelPetFruit> {
public:
    static constexpr int TAG = 1008;
    TAVPetFruitPopupView() : PetPopup("宠物果实") {}

    void setPet(TAVPet* pet) { getPage()->setPet(pet); }
    void updateView() { getPage()->resetView(); }
    void onPetsChanged() override { updateView(); }
};
