#pragma once

#include "game/view/pet/PanelUPLevelPet.h"
#include "game/view/pet/PetPopup.h"

/// Raises a pet's level by feeding it other pets.
class TAVUPLevelPetPopupView : public PetPopup<TAVUPLevelPetPopupView, PanelUPLevelPet> {
public:
    static constexpr int TAG = 1005;
    TAVUPLevelPetPopupView() : PetPopup("升级") {}

    void setData(TAVPet* pet) { getPage()->setData(pet); }
};
