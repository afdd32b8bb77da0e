#include "game/view/player/PanelCellItemIconTable.h"

#include <algorithm>

void PanelCellItemIconTable::updateCellItemIconList(const std::vector<TAVPlayerItem*>& items) {
    showRecords(items, NullRecord::IsARow);
    resetTableContentOffset();
}

engine::Point PanelCellItemIconTable::getTableContentOffset() const {
    // An empty table lies below the place where its first row would be.
    return {0, table() ? std::max(0.f, table()->contentOffset().y - table()->minOffset().y) : 0};
}

void PanelCellItemIconTable::setTableContentOffset(const engine::Point& offset) {
    if (!table()) return;
    const float top = table()->minOffset().y;  // above 0 when all rows fit
    table()->setContentOffset({0, std::min(top + offset.y, std::max(0.f, top))});
}
