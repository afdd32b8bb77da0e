/*
 * Makes and fills the view of a character's row, and passes touches on to the group as the
 * selected index.
 */
#include "game/view/login/PanelCellPlayerListData.h"

#include "engine/gui/QVCellDataGroup.h"

void PanelCellPlayerListData::fillTableViewCell(engine::TableCell* cell) {
    m_view = PanelCellPlayerList::createView();
    // Without a view the cell stays empty, and enable and disable do nothing.
    if (!m_view) return;
    m_view->setPlayerInfo(m_player);
    cell->addChild(m_view);
}

void PanelCellPlayerListData::onCellTouched(unsigned index) {
    // A row that belongs to no group ignores the touch.
    if (getGroup()) getGroup()->setSelectedIndex(static_cast<int>(index));
}

void PanelCellPlayerListData::enable() {
    if (m_view) m_view->enable();
}

void PanelCellPlayerListData::disable() {
    if (m_view) m_view->disable();
}

std::string PanelCellPlayerListData::toString() const {
    return "PanelCellPlayerListData: index=" + (m_player ? m_player->toString() : "");
}
