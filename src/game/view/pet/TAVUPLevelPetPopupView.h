#pragma once

#include "game/view/pet/PanelUPLevelPet.h"
#include "game/view/pet/PetPopup.h"

/// Raises a pet by feeding it others.
class TAVUPLevelPetPopupView : public PetPopup<TAVUPLevelPetPopupView, PanelUPLevelPet> {
public:
    static constexpr int TAG = 1005;
    TAVUPLevelPetPopupView() : PetPopup("升级") {}

    void setData(TAVPet* pet) { getPage()->setData(pet); }
};
