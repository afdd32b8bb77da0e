/*
 * Holds one pet as the data of a list row, and writes it into a row view through `fill`.
 */
#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/pet/PanelPetMenuList.h"

/// A pet to choose.
class PanelPetMenuListData : public ViewCellData<PanelPetMenuList> {
public:
    // `pet` must not be null, because its level is logged right away.
    explicit PanelPetMenuListData(TAVPet* pet) : m_pet(pet) {
        engine::log("PanelPetMenuListData, pet=%d", pet->m_level);
    }

    TAVPet* getPet() const { return m_pet; }
    void setPet(TAVPet* pet) { m_pet = pet; }

    std::string toString() const override { return "PanelPetMenuListData: pet=" + m_pet->toString(); }

private:
    void fill(PanelPetMenuList* view) override {
        engine::log("fillTableViewCell, pet=%d", m_pet->m_level);
        // Has to precede `refreshView`, which draws the pet stored in the view. In the other
        // order, a view used before would show its former pet.
        view->setPet(m_pet);
        view->refreshView();
    }

    engine::Ref<TAVPet> m_pet;
};
