/*
 * Hands bag items to the list, with a null entry as its end, and logs when the table is destroyed.
 */
#include "game/view/list/PanelCellPlayerItemTable.h"

#include "game/view/list/PanelCellPlayerItemData.h"
#include "platform/engine/base/Log.h"

PanelCellPlayerItemTable::~PanelCellPlayerItemTable() {
    engine::log("~PanelCellPlayerItemTable !!!");
}

void PanelCellPlayerItemTable::updatePlayerItemList(const std::vector<TAVPlayerItem*>& items) {
    showRecords(items, NullRecord::EndsTheList);
}
