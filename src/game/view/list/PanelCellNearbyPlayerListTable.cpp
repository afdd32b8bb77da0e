/*
 * Hands the nearby players to the list, with a null entry as its end.
 */
#include "game/view/list/PanelCellNearbyPlayerListTable.h"

#include "game/view/list/PanelCellNearbyPlayerListData.h"

void PanelCellNearbyPlayerListTable::updateModelList(const std::vector<TAVAroundInfo*>& players) {
    showRecords(players, NullRecord::EndsTheList);
}
