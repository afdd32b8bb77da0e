/*
 * Fills a list with the gifts of the game's table once the layout has loaded, and passes the
 * current gift's id on to it. The list marks only rows it already holds, so the gifts must come
 * first.
 */
#include "game/view/world/PanelOnlineRewardView.h"

#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/view/world/PanelCellOnlineReward.h"

const LayoutBindings<PanelOnlineRewardView> PanelOnlineRewardView::s_bindings = {
    member("listLayer", &PanelOnlineRewardView::m_listLayer),
};

void PanelOnlineRewardView::onLoadCompleted() {
    m_list = addListTo<PanelOnlineRewardTable>(m_listLayer);
    TableRows<TAVOnlineReward> rewards;
    TAVGameDB::instance()->getOnlineReward(&rewards);
    refreshListView(rewards);
}

void PanelOnlineRewardView::refreshListView(const TableRows<TAVOnlineReward>& rewards) {
    if (m_list) m_list->updateCellList(rewards);
}

void PanelOnlineRewardView::setOnlineInfoIndex(int currentRewardID) {
    // Before onLoadCompleted there is no list, and the id is dropped, not kept for later.
    if (m_list) m_list->setOnlineInfoIndex(currentRewardID);
}
