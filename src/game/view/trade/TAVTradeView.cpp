/*
 * Builds the window of the trade house from a buy page and a sell page, and passes goods on to the
 * page that shows them. updateSellList takes the goods from TradeMgr, while the other two list
 * methods get them from their caller. Opening the sell tab just sends a request; its table changes
 * later, when one of the sell methods is called.
 */
#include "game/view/trade/TAVTradeView.h"

#include "game/net/requests/TradeRequests.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/trade/PanelBuy.h"
#include "game/view/trade/PanelSell.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/base/Log.h"

TAVTradeView* TAVTradeView::createView() {
    return engine::createWithInit<TAVTradeView>();
}

TAVTradeView::TAVTradeView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_buyPage(PanelBuy::createView()),
      m_sellPage(PanelSell::createView()) {
    setTitle("交易");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    // The order counts: onTabPressed knows the sell page by the number 1, so a tab added before it
    // would shift that number.
    tabs->addTabPage("购买", m_buyPage);
    tabs->addTabPage("寄卖", m_sellPage);
    tabs->setTabListener(this);
}

TAVTradeView::~TAVTradeView() = default;

void TAVTradeView::updateSellList() {
    const TradeMgr::Goods& goods = TradeMgr::instance()->getSellTradeList();
    engine::log("SellGoodListSize=%zu", goods.size());
    updateSellTable(goods);
}

void TAVTradeView::updateSellTable(const std::vector<engine::Ref<TAVTradeGood>>& goods) {
    if (m_sellPage) m_sellPage->updateSellTable(goods);
}

void TAVTradeView::refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods) {
    if (m_buyPage) m_buyPage->refreshBuyListView(goods);
}

void TAVTradeView::pageIsRefused() {
    if (m_buyPage) m_buyPage->pageIsRefused();
}

void TAVTradeView::onTabPressed(int index) {
    constexpr int kSell = 1;
    if (index == kSell) TradeRequests::sendBrowseMyGood();
}

void TAVTradeView::onClose() {
    TAVSceneManager::gotoWorld();
}
