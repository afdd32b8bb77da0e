#include "game/view/trade/PanelBuy.h"

#include "game/net/requests/TradeRequests.h"
#include "game/view/trade/PanelCellTradeGoodTable.h"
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

/// A search brings its first page itself.
void browseBehind(const TAVTradeGood* last) {
    constexpr int kPage = 4;
    if (!last) return TradeRequests::sendBrowseGood(kFirstGoods);
    const SearchData& search = *TradeMgr::instance()->getSearchData();
    TradeRequests::sendBrowseGood(0, static_cast<int8_t>(search.m_type), search.m_keyWord,
                                  search.m_fromSearchLevel, search.m_toSearchLevel, search.m_searchGrade,
                                  last->m_id, kPage);
}

}  // namespace

PanelBuy::PanelBuy() : m_goods(&TAVTradeGood::m_id, browseBehind) {}

void PanelBuy::onLoadCompleted() {
    addList(m_itemLayer);
    refreshInfoViewByTradeGood(nullptr);
}

/// Not before: a quick answer would reach the scene that is about to go.
void PanelBuy::onEnter() {
    LayoutView::onEnter();
    if (m_hasAsked) return;
    m_hasAsked = true;
    browseGoods(true);
}

// ---- Asking

void PanelBuy::browseGoods(bool showAll) {
    if (m_goods.isOver()) return;
    if (showAll) return m_goods.browse();
    if (m_goods.all().empty()) return engine::log("PanelBuy::browseGoods, there is no good to go on from");
    m_goods.browseNext();
}

void PanelBuy::scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& maxOffset,
                                   const engine::Point& offset) {
    constexpr float kPull = 10;
    const bool isPulled = offset.y > maxOffset.y + kPull;
    m_goods.listMoved(isPulled && m_goods.all().size() >= kFirstGoods);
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
    if (m_table) m_table->updateSellTradeGoodList({}, TradeType::Browsed);
    TradeMgr::instance()->getSearchData()->clear();
    browseGoods(true);
}

// ---- The answer

void PanelBuy::refreshBuyListView(const Goods& goods) {
    if (TradeMgr::instance()->isNewSearch()) {
        TradeMgr::instance()->setNewSearch(false);
        m_goods.clear();
        reset();
    }
    if (m_table) m_goods.show(goods, *m_table, TradeType::Browsed);
    if (m_goods.all().empty()) return Toasts::showToastText("没有任何寄售商品!");
    if (m_goods.isOver()) Toasts::showToastText("已经到底了!");
}

// ---- The selected good

void PanelBuy::refreshInfoViewByTradeGood(TAVTradeGood* good) {
    PanelTradeItemInfo* info = itemInfo();
    setShown(m_labNoGoods, !good);
    setShown(info, good);
    if (info) info->refreshViewByTradeGood(good, true, PanelTradeItemInfo::Browsed);
}

void PanelBuy::reset() {
    selectNothing();
    refreshInfoViewByTradeGood(nullptr);
}
