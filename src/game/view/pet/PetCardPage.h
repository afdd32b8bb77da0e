#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/PanelBase.h"

class PanelPetInfo;

/// The base of the pages that show a short card of a pet, and below it what the player can do with the pet.
class PetCardPage : public PanelBase {
public:
    void setData(TAVPet* pet);   ///< Null empties the page.
    virtual void refreshView();  ///< Shows the current values of the pet.

    void onLoadCompleted() override;

protected:
    engine::Weak<engine::Layer> m_petInfoLayer;
    engine::Ref<TAVPet> m_pet;

private:
    engine::Weak<PanelPetInfo> m_card;
};
