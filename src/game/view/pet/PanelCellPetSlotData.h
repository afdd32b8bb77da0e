#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/pet/PanelCellPetSlot.h"

/// A place for a pet in the list of the own ones.
class PanelCellPetSlotData : public ViewCellData<PanelCellPetSlot> {
public:
    explicit PanelCellPetSlotData(TAVPet* pet) : m_pet(pet) {}

    TAVPet* getpet() const { return m_pet; }  ///< Null for an empty one.
    void setpet(TAVPet* pet) { m_pet = pet; }

    std::string toString() const override {
        return "PanelCellPetSlotData: Pet=" + (m_pet ? m_pet->toString() : "NULL");
    }

    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setUnlockButtonHighlighted(isHighlighted);
    }

private:
    void fill(PanelCellPetSlot* view) override { view->setPet(m_pet); }

    engine::Ref<TAVPet> m_pet;
};
