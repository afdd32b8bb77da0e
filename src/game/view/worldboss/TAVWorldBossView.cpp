/*
 * Builds the world boss window with the damage ranking as its one tab. Entering the window sends
 * the request, and the ranking is filled later through refreshDamageRankListView.
 */
#include "game/view/worldboss/TAVWorldBossView.h"

#include "game/net/requests/BattleRequests.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/worldboss/PanelDamagRankListBaseView.h"

TAVWorldBossView* TAVWorldBossView::createView() {
    return engine::createWithInit<TAVWorldBossView>();
}

// The page is made before the body runs, because the body hands it to the tabs.
TAVWorldBossView::TAVWorldBossView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_ranking(PanelDamagRankListBaseView::createView()) {
    setTitle("世界BOSS");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->addTabPage("伤害排行榜", m_ranking);
    tabs->setTabListener(this);
}

void TAVWorldBossView::onEnter() {
    TAVBasePopupView::onEnter();
    // Sent on each entry, so coming back asks for the ranking again.
    BattleRequests::sendBrowseWorldBossRank();
}

void TAVWorldBossView::refreshDamageRankListView(const std::vector<engine::Ref<TAVWorldBossDamage>>& entries,
                                                 int myDamage) {
    if (m_ranking) m_ranking->refreshDamageRankListView(entries, myDamage);
}

void TAVWorldBossView::onClose() {
    TAVSceneManager::gotoWorld();
}
