#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/pet/PanelPetMenuList.h"

/// A pet to choose.
class PanelPetMenuListData : public ViewCellData<PanelPetMenuList> {
public:
    explicit PanelPetMenuListData(TAVPet* pet) : m_pet(pet) {}

    TAVPet* getPet() const { return m_pet; }
    void setPet(TAVPet* pet) { m_pet = pet; }

private:
    void fill(PanelPetMenuList* view) override {
        view->setPet(m_pet);
        view->refreshView();
    }

    engine::Ref<TAVPet> m_pet;
};
