/*
 * Hands a pet to its PanelRecoverPet page, which is redrawn by refreshView and also each time
 * onPetsChanged is called.
 */
#pragma once

#include "game/view/pet/PanelRecoverPet.h"
#include "game/view/pet/PetPopup.h"

/// Gives a pet its hit points back.
class TAVRecoverPetPopupView : public PetPopup<TAVRecoverPetPopupView, PanelRecoverPet> {
public:
    static constexpr int TAG = 1003;
    TAVRecoverPetPopupView() : PetPopup("宠物恢复") {}

    void setData(TAVPet* pet) { getPage()->setData(pet); }
    void refreshView() { getPage()->refreshView(); }
    void onPetsChanged() override { refreshView(); }
};
