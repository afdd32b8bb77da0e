/*
 * Builds the ladder window from four pages and connects them with the server. A press on a tab
 * sends the request for that page, and the data later comes in through the matching refresh
 * method, which passes it to the page. The pages are created once and kept for the life of the
 * window, so a refresh can fill a page whose tab isn't open.
 */
#include "game/view/rank/TAVRankView.h"

#include "game/data/battle/TAVBattleLog.h"
#include "game/net/requests/LadderRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/rank/PanelChallengeLadder.h"
#include "game/view/rank/PanelLadderExchange.h"
#include "game/view/rank/PanelLadderRecord.h"
#include "game/view/rank/PanelRanklistBase.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"

namespace {

// The values are the positions of the tabs. They must match the order of the `addTabPage` calls in
// the constructor, or a press would request the data of another page.
enum Tab { Challenge = 0, Top = 1, Records = 2, Exchange = 3 };

}  // namespace

TAVRankView* TAVRankView::createView() {
    return engine::createWithInit<TAVRankView>();
}

TAVRankView::TAVRankView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_challenge(PanelChallengeLadder::createView()),
      m_rankList(PanelRanklistBase::createView()),
      m_records(PanelLadderRecord::createView()),
      m_exchange(PanelLadderExchange::createView()) {
    setTitle("天榜");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->addTabPage("天榜", m_challenge);
    tabs->addTabPage("排行榜", m_rankList);
    tabs->addTabPage("记录", m_records);
    tabs->addTabPage("兑换", m_exchange);
    // The listener is set after the pages are added, so no tab event can reach this view while it
    // is still being put together.
    tabs->setTabListener(this);
}

void TAVRankView::refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents, int used) {
    if (m_challenge) m_challenge->refreshChallengeLadderView(opponents, used);
}

void TAVRankView::refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& entries, int ownRank,
                                      int resetTime) {
    if (m_rankList) m_rankList->refreshRankListView(entries, ownRank, resetTime);
}

void TAVRankView::refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& battles) {
    // Needed because fights can arrive while another tab is open. The other refresh methods leave
    // the current tab as it is.
    getFrame()->getTabContainer()->showTabByIndex(Records);
    if (m_records) m_records->refreshLadderBattleLogView(battles);
}

void TAVRankView::refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (m_exchange) m_exchange->refreshLadderExchangeView(offers);
}

void TAVRankView::refreshLadderExchangeItemInfo() {
    if (m_exchange) m_exchange->refreshLadderExchangeItemInfo();
}

// Only sends the request and doesn't wait. Until the answer arrives, the page shows what it had
// before. An index outside the four tabs requests nothing.
void TAVRankView::onTabPressed(int index) {
    switch (index) {
        case Challenge:
            return LadderRequests::sendBrowseChallengeLadder();
        case Top:
            return LadderRequests::sendBrowseTopLadder();
        case Records:
            return LadderRequests::sendGetBattleLog();
        case Exchange:
            return ShopRequests::sendBrowseShop(PanelLadderExchange::SHOP);
        default:
            return;
    }
}

void TAVRankView::onClose() {
    TAVSceneManager::gotoWorld();
}
