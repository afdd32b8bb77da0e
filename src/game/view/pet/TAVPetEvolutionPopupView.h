#pragma once

#include "game/view/pet/PanelNewPetEvolution.h"
#include "game/view/pet/PetPopup.h"

/// Turns a pet into its next form, for other pets and silver.
class TAVPetEvolutionPopupView : public PetPopup<TAVPetEvolutionPopupView, PanelNewPetEvolution> {
public:
    static constexpr int TAG = 1009;
    TAVPetEvolutionPopupView() : PetPopup("宠物进化") {}

    void setPet(TAVPet* pet) { getPage()->setPet(pet); }
    void updateView(int32_t petID) { getPage()->refreshEvolutionView(petID); }
    void onPetEvolved(int32_t petID) override { updateView(petID); }
};
