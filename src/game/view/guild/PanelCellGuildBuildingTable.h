/*
 * Turns the own guild's buildings into rows, and leaves out null records rather than showing them
 * empty.
 */
#pragma once

#include "game/view/guild/PanelCellGuildBuildingData.h"
#include "game/view/list/ListLayer.h"

/// The buildings of the own guild.
class PanelCellGuildBuildingTable : public ListLayer<PanelCellGuildBuildingData> {
public:
    void updateCellGuildBuildingList(const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
        showRecords(buildings, NullRecord::IsLeftOut);
    }
};
