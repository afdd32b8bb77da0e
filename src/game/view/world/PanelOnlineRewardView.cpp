#include "game/view/world/PanelOnlineRewardView.h"

#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/view/world/PanelOnlineRewardData.h"
#include "game/view/world/PanelOnlineRewardTable.h"

const LayoutBindings<PanelOnlineRewardView> PanelOnlineRewardView::s_bindings = {
    member("listLayer", &PanelOnlineRewardView::m_listLayer),
};

void PanelOnlineRewardView::onLoadCompleted() {
    initList();
    TableRows<TAVOnlineReward> rewards;
    TAVGameDB::instance()->getOnlineReward(&rewards);
    refreshListView(rewards);
}

void PanelOnlineRewardView::initList() {
    if (!m_listLayer) return;
    m_list = engine::autoreleased(new PanelOnlineRewardTable);
    m_list->setContentSize(m_listLayer->contentSize());
    m_list->initTable();
    m_listLayer->addChild(m_list);
}

void PanelOnlineRewardView::refreshListView(const TableRows<TAVOnlineReward>& rewards) {
    if (m_list) m_list->updateCellList(rewards);
}

void PanelOnlineRewardView::setOnlineInfoIndex(int currentRewardID) {
    if (m_list) m_list->setOnlineInfoIndex(currentRewardID);
}
