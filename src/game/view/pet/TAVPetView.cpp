/*
 * Builds the three pages once, puts them into the tabs and passes refreshes on to them. The list
 * and the battle page are redrawn from local data as soon as their tab is pressed. The wiki page
 * goes another way: its tab only sends a request, and a call of refreshPetWiKi redraws it.
 */
#include "game/view/pet/TAVPetView.h"

#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/PetRequests.h"
#include "game/view/pet/PanelNewPetBattleSetting.h"
#include "game/view/pet/PanelPetList.h"
#include "game/view/pet/PanelPetWiki.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

namespace {

// These are the indices that onTabPressed gets, so they must match the order in which the
// constructor adds the pages.
enum Tab { List = 0, BattleSetting = 1, Wiki = 2 };

}  // namespace

TAVPetView* TAVPetView::createView() {
    return engine::createWithInit<TAVPetView>();
}

TAVPetView::TAVPetView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_petList(PanelPetList::createView()),
      m_battleSetting(PanelNewPetBattleSetting::createView()),
      m_wiki(PanelPetWiki::createView()) {
    constexpr int kOpensWiki = 203;  // the mission
    constexpr engine::Point kWikiPlace{-10, -90};
    setTitle("宠物");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->setTabListener(this);
    if (m_wiki) m_wiki->setPosition(kWikiPlace);

    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data the window stays open but has no tabs.
    if (!player) return;
    if (m_petList) m_petList->refreshPetListView();  // the first page shows without a press
    tabs->addTabPage("列表", m_petList);
    tabs->addTabPage("布阵", m_battleSetting);
    // The optional tab comes last, so the other two keep their indices whether it is there or not.
    if (player->isMissionComplete(kOpensWiki)) tabs->addTabPage("图鉴", m_wiki);
}

void TAVPetView::refreshPetList() {
    if (!m_petList) return;
    m_petList->refreshPetListView();
    m_petList->refreshPetSkillInfo();
}

void TAVPetView::refreshBattleSetting() {
    if (m_battleSetting) m_battleSetting->setPetBattleState();
}

void TAVPetView::refreshPetWiKi() {
    if (m_wiki) m_wiki->refreshView();
}

void TAVPetView::onPetEvolved(int32_t petID) {
    refreshPetList();
    refreshBattleSetting();
    if (m_petList) m_petList->refreshEvolutionPetSkillInfo(petID);
    TutorialMgr::instance()->doneTutorial(TutorialData::PetImprove2);  // the player knows now how it is done
}

void TAVPetView::onTabPressed(int index) {
    switch (index) {
        case List:
            if (m_petList) m_petList->refreshPetListView();
            break;
        case BattleSetting:
            refreshBattleSetting();
            break;
        case Wiki:
            PetRequests::sendBrowseWiki();
            engine::log("petwiki");
            break;
        default:
            break;
    }
}

void TAVPetView::onClose() {
    // Leaves the whole scene, so the close of the base class isn't run.
    TAVSceneManager::gotoWorld();
}
