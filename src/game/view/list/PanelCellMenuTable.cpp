#include "game/view/list/PanelCellMenuTable.h"

#include "engine/util/NotBuilt.h"

PanelCellMenuTable::PanelCellMenuTable(int /*columns*/) {}

void PanelCellMenuTable::initTable() {
    notBuilt("PanelCellMenuTable::initTable");
}

void PanelCellMenuTable::setListener(QVCellDataGroupListener* /*listener*/) {
    notBuilt("PanelCellMenuTable::setListener");
}

void PanelCellMenuTable::updateMenuList(const std::vector<std::string>& /*menu*/) {
    notBuilt("PanelCellMenuTable::updateMenuList");
}

void PanelCellMenuTable::reloadData() {
    notBuilt("PanelCellMenuTable::reloadData");
}
