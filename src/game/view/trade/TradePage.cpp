#include "game/view/trade/TradePage.h"

#include "game/view/trade/PanelCellTradeGoodTable.h"
#include "game/view/trade/PanelTradeItemInfo.h"

void TradePage::addList(const engine::Layer* area) {
    if (!area) return;
    m_table = engine::autoreleased(new PanelCellTradeGoodTable);
    m_table->setContentSize(area->contentSize());
    m_table->setListener(this);
    m_table->initTable();
    m_table->setPosition(area->position());
    addChild(m_table);
}

PanelTradeItemInfo* TradePage::itemInfo() {
    if (m_itemInfo || !m_infoLayer) return m_itemInfo;
    m_itemInfo = PanelTradeItemInfo::createView();
    if (m_itemInfo) m_infoLayer->addChild(m_itemInfo);
    return m_itemInfo;
}

void TradePage::onEnter() {
    PanelBase::onEnter();
    scheduleUpdate();
}

void TradePage::onExit() {
    unscheduleUpdate();
    PanelBase::onExit();
}

void TradePage::update(float /*seconds*/) {
    if (m_table) m_table->setHighlighted(m_selected, true);
}

void TradePage::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void TradePage::setSelectIndex(int row) {
    const PanelCellTradeGoodData* data = m_table ? m_table->getDataByIndex(row) : nullptr;
    if (!data) return;
    selectNothing();
    m_selected = row;
    showGood(data->getTradeGood());
}

void TradePage::selectNothing() {
    if (m_table) m_table->setHighlighted(m_selected, false);
    m_selected = -1;
}
