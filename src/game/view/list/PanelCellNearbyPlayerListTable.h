/*
 * Declares the table of nearby players, with the row data class only named here.
 */
#pragma once

#include "game/view/list/ListLayer.h"

class PanelCellNearbyPlayerListData;
class TAVAroundInfo;

/// The players nearby.
class PanelCellNearbyPlayerListTable : public ListLayer<PanelCellNearbyPlayerListData> {
public:
    void updateModelList(const std::vector<TAVAroundInfo*>& players);
};
