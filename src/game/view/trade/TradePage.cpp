/*
 * Links a list of goods to the details of one good: a press on a cell comes in through
 * cellSelected, setSelectIndex marks the row, and the derived page shows the good in showGood.
 */
#include "game/view/trade/TradePage.h"

#include "game/view/trade/PanelCellTradeGood.h"
#include "game/view/trade/PanelTradeItemInfo.h"

void TradePage::addList(const engine::Layer* area) {
    if (!area) return;
    m_table = addListTo<PanelCellTradeGoodTable>(*this, area->boundingBox(), this);
}

PanelTradeItemInfo* TradePage::itemInfo() {
    // Without m_infoLayer the view would have no parent, so none is made and the answer is null.
    if (m_itemInfo || !m_infoLayer) return m_itemInfo;
    m_itemInfo = PanelTradeItemInfo::createView();
    if (m_itemInfo) m_infoLayer->addChild(m_itemInfo);
    return m_itemInfo;
}

void TradePage::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void TradePage::setSelectIndex(int row) {
    const PanelCellTradeGoodData* data = m_table ? m_table->getDataByIndex(row) : nullptr;
    if (!data) return;
    m_table->select(row);
    showGood(data->getTradeGood());
}

void TradePage::selectNothing() {
    if (m_table) m_table->selectNothing();
}
