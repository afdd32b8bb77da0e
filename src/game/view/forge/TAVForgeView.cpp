/*
 * Builds the blacksmith's window and spreads refreshes over its pages. All three pages are created
 * at once, but a page becomes a tab only if its mission is complete when the window is built. The
 * pages without a tab are still held and refreshed.
 */
#include "game/view/forge/TAVForgeView.h"

#include "game/data/player/TAVPlayer.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"

TAVForgeView* TAVForgeView::createView() {
    return engine::createWithInit<TAVForgeView>();
}

TAVForgeView::TAVForgeView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_improve(ForgeImproveView::createView()),
      m_gem(ForgeGemView::createView()),
      m_make(ForgeMakeView::createView()) {
    setTitle("铁匠");
    // The tabs are added in this order, not in that of the missions. A player who has completed
    // 202 and 214 but not 246 gets 锻造 and 强化.
    const struct {
        const char* title;
        PanelForgeBase* page;
        int mission;  // the page appears after this mission
    } kTabs[] = {{"锻造", m_make, 202}, {"镶嵌", m_gem, 246}, {"强化", m_improve, 214}};
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data no mission can be checked, so the window stays without tabs.
    if (!player) return;
    for (const auto& [title, page, mission] : kTabs)
        if (player->isMissionComplete(mission)) getFrame()->getTabContainer()->addTabPage(title, page);
}

void TAVForgeView::refreshItemList() {
    WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Forge);
    for (PanelForgeBase* page : std::initializer_list<PanelForgeBase*>{m_make, m_gem, m_improve})
        if (page) page->refreshItemList();
}

void TAVForgeView::refreshImprove() {
    refreshEquipment();
}

void TAVForgeView::refreshGem() {
    refreshEquipment();
}

/// Both pages may show the changed item, with its level and its gems.
void TAVForgeView::refreshEquipment() {
    if (m_improve) m_improve->refreshItemInfo();
    if (m_gem) m_gem->refreshItemInfo();
}

void TAVForgeView::refreshMake() {
    // False as well when there is no make page.
    if (isMakingEquipment()) refreshItemList();  // worn equipment isn't offered any more
    if (m_make) m_make->refreshItemInfo();
}

void TAVForgeView::onClose() {
    TAVSceneManager::gotoWorld();
}
