/*
 * Builds the player's window from up to three pages and passes refreshes on to them. The
 * constructor creates all pages, but completed missions decide which ones get a tab. The Ref
 * members keep a page alive even while it has no tab or isn't on stage.
 */
#include "game/view/player/TAVPlayerView.h"

#include "game/data/player/TAVPlayer.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "game/view/player/PanelPlayerBag.h"
#include "game/view/player/PanelPlayerStatNew.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/draw/Sprite.h"

TAVPlayerView* TAVPlayerView::createView() {
    return engine::createWithInit<TAVPlayerView>();
}

TAVPlayerView::TAVPlayerView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_stats(PanelPlayerStatNew::createView()),
      m_bag(PanelPlayerBag::createView()),
      m_skills(PanelNewPlayerSkill::createView()),
      m_skillTip(engine::Sprite::create("game/gui/panelResources/common/but_tips.png")) {
    refreshWindowTitle();
    addPages();
}

void TAVPlayerView::addPages() {
    constexpr int kOpensBag = 106, kOpensSkills = 149;  // missions
    constexpr int kSecondPage = 1;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data the window has no pages at all.
    if (!player) return;
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->addTabPage("属性", m_stats);
    if (player->isMissionComplete(kOpensBag)) tabs->addTabPage("背包", m_bag);
    if (player->isMissionComplete(kOpensSkills)) {
        tabs->addTabPage("技能", m_skills);
        // The index depends on the tabs added so far: with the bag, the skills are tab 2 after
        // stats 0 and bag 1; without it they are tab 1.
        tabs->addButtonTips(player->isMissionComplete(kOpensBag) ? 2 : 1, m_skillTip);
    }
    updateSkillTip();
    tabs->showTabByIndex(kSecondPage);  // shows the first page when there is no second one
}

void TAVPlayerView::updateSkillTip() {
    if (m_skillTip) m_skillTip->setVisible(WorldMenuTipsMgr::instance()->getHasNewPlayerSkill());
}

void TAVPlayerView::refreshWindowTitle() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    // Falls back to a general title while there is no player in the world.
    setTitle(player ? player->getName() : "人物");
}

/// A page that isn't on stage refreshes itself when it comes back.
void TAVPlayerView::refreshStatus() {
    if (m_stats && m_stats->isOnStage()) m_stats->refreshView();
}

void TAVPlayerView::refreshBagView() {
    // The bag is refreshed even when it is off stage, unlike the stats.
    if (m_bag) m_bag->setMyBagView();
    refreshStatus();
}

void TAVPlayerView::refreshSkill() {
    if (m_skills) m_skills->setNewPlayer();
    // The check must run before updateSkillTip, which reads the manager's result to show or hide
    // the mark.
    WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::PlayerSkill);
    updateSkillTip();
}

void TAVPlayerView::refreshForgeView(int work) {
    // The page's icons and values come first, then the details and the forge popup for the slot
    // pressed last.
    refreshStatus();
    if (m_stats) m_stats->refreshPlayerItemInfoAndPlayerForgeView(work);
}

void TAVPlayerView::playPetEggAni() {
    if (m_bag) m_bag->playPetEggAni();
}

void TAVPlayerView::onClose() {
    // The window is a scene of its own, so closing means changing to the world's scene.
    TAVSceneManager::gotoWorld();
}
