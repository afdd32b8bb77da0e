/*
 * Lists menu texts, passing on the column count that decides each row's layout.
 */
#include "game/view/list/PanelCellMenuTable.h"

#include "game/view/list/PanelCellMenuData.h"

void PanelCellMenuTable::updateMenuList(const std::vector<std::string>& menu) {
    showRecords(menu, NullRecord::IsARow, columns());
}
