#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/world/PanelCellNearbyNPCData.h"

/// The people nearby whom the map has, not the players.
class PanelCellNearbyNPCTable : public ListLayer<PanelCellNearbyNPCData> {
public:
    void updateCellNearbyNPCList(const std::vector<CNPC*>& npcs) { showRecords(npcs, NullRecord::IsLeftOut); }
};
