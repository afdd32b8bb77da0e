/*
 * Hands bag items to the list with IsARow for null entries, and tips alongside.
 */
#include "game/view/list/PanelCellItemHalfTable.h"

#include "game/view/list/PanelCellItemHalfData.h"

void PanelCellItemHalfTable::updateCellItemHalfList(const std::vector<TAVPlayerItem*>& items, bool tips) {
    showRecords(items, NullRecord::IsARow, tips);
}
