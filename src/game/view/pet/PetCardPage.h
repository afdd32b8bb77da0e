#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/PanelBase.h"

class PanelPetInfo;

/// The base of the pages that show a pet in short above what can be done with it.
class PetCardPage : public PanelBase {
public:
    void setData(TAVPet* pet);   ///< Null empties the page.
    virtual void refreshView();  ///< With the pet as it is now.

    void onLoadCompleted() override;

protected:
    engine::Weak<engine::Layer> m_petInfoLayer;
    engine::Ref<TAVPet> m_pet;

private:
    engine::Weak<PanelPetInfo> m_card;
};
