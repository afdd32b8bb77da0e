#include "game/view/list/PanelCellMenuTable.h"

#include "game/view/list/PanelCellMenuData.h"

void PanelCellMenuTable::updateMenuList(const std::vector<std::string>& menu) {
    m_cellGroup.clearAllData();
    for (const std::string& text : menu) {
        m_cellGroup.addData(engine::adopt(new PanelCellMenuData(text, columns())));
    }
    reloadData();
}
