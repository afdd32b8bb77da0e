#include "game/view/trade/PanelBuy.h"

#include <algorithm>

#include "game/net/TAVMsgHelper.h"
#include "game/view/trade/PanelCellTradeGoodTable.h"
#include "game/view/trade/PanelTradeItemInfo.h"
#include "game/view/trade/TAVItemSearchPopupView.h"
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
constexpr int kPage = 4;

}  // namespace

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
    if (m_isEndReached) return;
    m_showsAll = showAll;
    if (showAll) return TAVMsgHelper::sendBrowseGood(kFirstGoods);
    if (m_goods.empty()) return engine::log("PanelBuy::browseGoods, there is no good to go on from");
    const SearchData& search = *TradeMgr::instance()->getSearchData();
    TAVMsgHelper::sendBrowseGood(0, static_cast<int8_t>(search.m_type), search.m_keyWord,
                                 search.m_fromSearchLevel, search.m_toSearchLevel, search.m_searchGrade,
                                 m_goods.back()->m_id, kPage);
}

void PanelBuy::scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& maxOffset,
                                   const engine::Point& offset) {
    constexpr float kPull = 10;
    const bool isPulled = offset.y > maxOffset.y + kPull;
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
    if (m_table) m_table->updateSellTradeGoodList(m_goods, TradeType::Browsed);
    TradeMgr::instance()->getSearchData()->clear();
    m_isEndReached = false;
    browseGoods(true);
}

// ---- The answer

void PanelBuy::refreshBuyListView(const Goods& goods) {
    if (TradeMgr::instance()->isNewSearch())
        showFound(goods);
    else if (goods.empty())
        noteEnd();
    else
        showNextPage(goods);
    m_isLoadingMore = false;
}

void PanelBuy::showFound(const Goods& goods) {
    TradeMgr::instance()->setNewSearch(false);
    m_isEndReached = false;
    reset();
    m_goods = goods;
    if (goods.empty()) TAVViewHelper::showToastText("没有任何寄售商品!");
    if (m_table) m_table->updateSellTradeGoodList(goods, TradeType::Browsed);
}

void PanelBuy::noteEnd() {
    if (m_goods.empty()) return TAVViewHelper::showToastText("没有任何寄售商品!");
    TAVViewHelper::showToastText("已经到底了!");
    m_isEndReached = true;
}

void PanelBuy::showNextPage(const Goods& goods) {
    Goods fresh = goods;
    std::erase_if(fresh, [this](const auto& good) { return isLoaded(*good); });
    if (fresh.empty()) return engine::log("PanelBuy::refreshBuyListView, all of them are listed already");
    m_goods.insert(m_goods.end(), fresh.begin(), fresh.end());
    if (!m_table) return;
    for (TAVTradeGood* good : fresh) m_table->appendTradeGoodData(good, TradeType::Browsed, false);
    m_table->reloadData();
    if (m_showsAll)
        m_table->scrollToTop();
    else
        m_table->scrollToFormerEnd();
}

bool PanelBuy::isLoaded(const TAVTradeGood& good) const {
    return std::ranges::any_of(m_goods, [&](const auto& each) { return each->m_id == good.m_id; });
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
