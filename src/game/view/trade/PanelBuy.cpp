/*
 * Shows goods for sale and loads them in pages. Requests leave through browseGoods, and
 * refreshBuyListView takes the answers, which either replace m_goods or add to it. The search
 * terms and the mark of a new search live in TradeMgr, while the flags here hold back requests
 * that are repeated or lie past the end. The selected good fills the details view.
 */
#include "game/view/trade/PanelBuy.h"

#include "game/net/requests/TradeRequests.h"
#include "game/view/list/NewRecords.h"
#include "game/view/trade/PanelCellTradeGood.h"
#include "game/view/trade/PanelTradeItemInfo.h"
#include "game/view/trade/TAVItemSearchPopupView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelBuy> PanelBuy::s_bindings = {
    member("infoLayer", &PanelBuy::m_infoLayer),
    member("itemLayer", &PanelBuy::m_itemLayer),
    member("searchButton", &PanelBuy::m_searchButton),
    member("labNoGoods", &PanelBuy::m_labNoGoods),
    handler("onSearchPressed", &PanelBuy::onSearchPressed),
    handler("onShowAllPressed", &PanelBuy::onShowAllPressed),
};

namespace {

constexpr int kFirstGoods = 10;

}  // namespace

void PanelBuy::onLoadCompleted() {
    addList(m_itemLayer);
    setShown(itemInfo(), false);
}

/// Asks for the goods only now. Before this, a quick answer would reach the old scene.
void PanelBuy::onEnter() {
    LayoutView::onEnter();
    // A view can enter the scene more than once, but this first request is sent a single time.
    if (m_hasAsked) return;
    m_hasAsked = true;
    browseGoods(true);
}

// ---- Asking

void PanelBuy::browseGoods(bool showAll) {
    constexpr int kNextGoods = 4;
    // This also stops a request for the first page, so onShowAllPressed clears the flag before it
    // calls.
    if (m_isEndReached) return;
    // The next page is asked for by the id of the last listed good, so an empty list has no place
    // to start from.
    if (!showAll && m_goods.empty())
        return engine::log("PanelBuy::browseGoods, there is no good to go on from");
    m_showsAll = showAll;
    if (showAll) return TradeRequests::sendBrowseGood(kFirstGoods);
    const SearchData& search = *TradeMgr::instance()->getSearchData();
    TradeRequests::sendBrowseGood(0, static_cast<int8_t>(search.m_type), search.m_keyWord,
                                  search.m_fromSearchLevel, search.m_toSearchLevel, search.m_searchGrade,
                                  m_goods.back()->m_id, kNextGoods);
}

void PanelBuy::scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& maxOffset,
                                   const engine::Point& offset) {
    constexpr float kPull = 10;
    // With maxOffset.y at 0, an offset of 11 counts as a pull and one of 10 does not.
    const bool isPulled = offset.y > maxOffset.y + kPull;
    // One drag can report many offsets, and m_isLoadingMore lets just the first one through. A
    // list of 9 goods is shorter than a first page, so it asks for no more.
    if (!isPulled || m_isLoadingMore || m_goods.size() < kFirstGoods) return;
    m_isLoadingMore = true;
    browseGoods(false);
}

void PanelBuy::onSearchPressed() {
    reset();
    if (m_table) m_table->stopScrolling();
    if (engine::Scene* stage = scene()) stage->addChild(TAVItemSearchPopupView::create());
}

void PanelBuy::onShowAllPressed() {
    reset();
    if (m_table) m_table->stopScrolling();
    m_goods.clear();
    showGoods();
    // browseGoods(false) reads these terms for the next pages, so old ones would still narrow the
    // list of all goods.
    TradeMgr::instance()->getSearchData()->clear();
    m_isEndReached = false;
    browseGoods(true);
}

// ---- The answer

void PanelBuy::refreshBuyListView(const Goods& goods) {
    m_isLoadingMore = false;
    // This is tested first, because the answer to a new search replaces the list even when it is
    // empty.
    if (TradeMgr::instance()->isNewSearch()) return showFound(goods);
    if (!goods.empty()) return showNextPage(goods);
    // An empty answer has two meanings: with nothing listed there are no goods, otherwise the last
    // page has been passed.
    if (m_goods.empty()) return Toasts::showToastText("没有任何寄售商品!");
    Toasts::showToastText("已经到底了!");
    m_isEndReached = true;
}

void PanelBuy::showFound(const Goods& goods) {
    // Cleared here so that the next answer is taken as a further page and not as another new
    // search.
    TradeMgr::instance()->setNewSearch(false);
    m_isEndReached = false;
    m_goods = goods;
    if (goods.empty()) Toasts::showToastText("没有任何寄售商品!");
    showGoods();
}

void PanelBuy::showNextPage(const Goods& goods) {
    constexpr float kNearTheFormerEnd = -135;
    // Goods are compared by m_id. When none is new, the list and its scroll position stay
    // untouched.
    if (addNewRecords(m_goods, goods, &TAVTradeGood::m_id) == 0)
        return engine::log("PanelBuy::refreshBuyListView, all of them are listed already");
    showGoods();
    // Moves the list only after a further page; the first page of all goods leaves the offset
    // alone.
    if (m_table && !m_showsAll) m_table->setOffset(kNearTheFormerEnd);
}

void PanelBuy::showGoods() {
    if (m_table) m_table->updateSellTradeGoodList(m_goods, TradeType::Browsed);
}

// ---- The selected good

void PanelBuy::refreshInfoViewByTradeGood(TAVTradeGood* good) {
    PanelTradeItemInfo* info = itemInfo();
    setShown(m_labNoGoods, !good);
    setShown(info, good);
    // A null good is passed on as well, after the view has been hidden.
    if (info) info->refreshViewByTradeGood(good, true, PanelTradeItemInfo::Browsed);
}

void PanelBuy::reset() {
    selectNothing();
    setShown(itemInfo(), false);
}
