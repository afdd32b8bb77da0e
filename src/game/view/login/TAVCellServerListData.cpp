/*
 * Puts a region's row into a table cell and passes touches on to the group as a selection.
 */
#include "game/view/login/TAVCellServerListData.h"

#include "engine/gui/QVCellDataGroup.h"

void TAVCellServerListData::fillTableViewCell(engine::TableCell* cell) {
    // The row is kept in m_view so that enable and disable can reach it later.
    m_view = PanelCellServer::createView();
    if (!cell || !m_view) {
        engine::log("fillTableViewCell: cell is NULL");
        return;
    }
    m_view->setName(m_name);
    cell->addChild(m_view);
}

void TAVCellServerListData::onCellTouched(unsigned index) {
    // Without a group the touch is only logged.
    if (getGroup()) getGroup()->setSelectedIndex(static_cast<int>(index));
    engine::log("Server Cell %d is touched (Name: %s, Status: %i)", index, m_name.c_str(), m_status);
}

void TAVCellServerListData::enable() {
    if (m_view) m_view->enable();
}

void TAVCellServerListData::disable() {
    if (m_view) m_view->disable();
}
