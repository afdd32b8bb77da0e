/*
 * Turns a list of pets into rows, leaving out null entries because a row's data reads its pet on
 * creation.
 */
#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/pet/PanelPetMenuListData.h"

/// Pets to choose from.
class PanelPetMenuListTable : public ListLayer<PanelPetMenuListData> {
public:
    void addTableView() { initTable(); }
    void setupDataGroup(const std::vector<engine::Ref<TAVPet>>& pets) {
        showRecords(pets, NullRecord::IsLeftOut);
    }
};
