/*
 * Rebuilds the character rows in a group that the table view reads, then scrolls to the start.
 */
#include "game/view/login/PanelCellPlayerListTable.h"

#include "engine/gui/QVGUI.h"
#include "game/data/TAVPlayer.h"
#include "game/view/login/PanelCellPlayerListData.h"

void PanelCellPlayerListTable::initTable() {
    m_table = QVGUI::instance()->createTableView(this, &m_group);
}

void PanelCellPlayerListTable::updateCellPlayerListList(const std::vector<engine::Ref<TAVPlayer>>& players) {
    // Cleared first, or the rows of the last update would stay in front.
    m_group.clearAllData();
    for (const auto& player : players) m_group.addData(engine::adopt(new PanelCellPlayerListData(player)));
    reloadData();
    if (!m_table) return;
    // Follows the reload, so the height is that of the new rows. A layer 400 high with 800 of
    // content gives -400.
    m_table->setContentOffset({0, contentSize().height - m_table->contentSize().height});
}

void PanelCellPlayerListTable::reloadData() {
    if (m_table) m_table->reloadData();
}
