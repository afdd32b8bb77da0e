#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/pet/PanelCellPetSlotData.h"

/// The own pets, and the places that are left. Every other row is lighter.
class PanelCellPetSlotTable : public ListLayer<PanelCellPetSlotData> {
public:
    PanelCellPetSlotTable() { lightEveryOtherRow(); }

    void updateCellPetSlotList(const std::vector<engine::Ref<TAVPet>>& pets) {
        showRecords(pets, NullRecord::IsARow);
    }
};
