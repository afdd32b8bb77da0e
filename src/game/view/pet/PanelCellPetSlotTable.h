#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/pet/PanelCellPetSlotData.h"

/// The own pets, and the places that are left.
class PanelCellPetSlotTable : public ListLayer<PanelCellPetSlotData> {
public:
    void updateCellPetSlotList(const std::vector<engine::Ref<TAVPet>>& pets) {
        showRecords(pets, NullRecord::IsARow);
        reloadFromTheTop();
    }
};
