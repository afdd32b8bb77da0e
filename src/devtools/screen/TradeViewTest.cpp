/*
 * Opens the views of the trade house, several of them with the same five kinds of goods. Each
 * filler calls sampleGoods() for a new set, so the views don't share objects. The info view gets a
 * single good of its own, and the sell popup and the cell open without data.
 */
#include "devtools/screen/TradeViewTest.h"

#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/trade/PanelCellTradeGood.h"
#include "game/view/trade/PanelTradeItemInfo.h"
#include "game/view/trade/PanelbuyPage.h"
#include "game/view/trade/TAVSellItemPopupView.h"
#include "game/view/trade/TAVTradeView.h"

namespace {

using Goods = std::vector<engine::Ref<TAVTradeGood>>;

/// One in each state.
Goods sampleGoods() {
    Goods goods;
    // Goods 0 to 4 first get equal m_id and m_goodID; the lines below then set them apart. Good 0
    // takes the id of an item that SampleItems defines.
    for (int i = 0; i < 5; i++) {
        goods.push_back(engine::adopt(new TAVTradeGood));
        goods.back()->m_id = i;
        goods.back()->m_goodID = i;
    }
    goods[0]->m_status = 3;
    goods[0]->m_goodID = 63440101;
    goods[0]->m_goodCount = 10;
    // The remaining times of goods 1 to 4 are -1, 0, 10 and 110, which covers a negative value,
    // zero and two positive ones.
    goods[1]->m_remainingTime = -1;
    goods[1]->m_goodCount = 1;
    goods[2]->m_remainingTime = 0;
    goods[2]->m_goodCount = 0;
    goods[3]->m_remainingTime = 10;
    goods[4]->m_remainingTime = 110;
    goods[4]->m_reqMoney1 = 235;
    return goods;
}

// Only the sell table is filled; the rest of the view stays as it was created.
void fillSellPage(TAVTradeView* view) {
    view->updateSellTable(sampleGoods());
}

void fillBuyPage(PanelbuyPage* page) {
    constexpr int kFirst = 0;
    page->setTradeGoodModelList(sampleGoods(), kFirst);
}

void showGoods(PanelCellTradeGoodTable* table) {
    table->updateSellTradeGoodList(sampleGoods(), TradeType::Browsed);
}

void showOwnGood(PanelTradeItemInfo* view) {
    constexpr bool kUnused = true;
    const engine::Ref<TAVTradeGood> good = engine::adopt(new TAVTradeGood);
    good->m_goodID = 1;
    good->m_goodCount = 2;
    good->m_sellerName = "XXXXX";
    good->m_remainingTime = 2423;
    good->m_reqMoney1 = 23221121;
    view->refreshViewByTradeGood(good, kUnused, PanelTradeItemInfo::Own);
}

}  // namespace

TradeViewTest::TradeViewTest() {
    createTestMenu({
        opens<TAVSellItemPopupView>("sellItemPopup"),
        opens<TAVTradeView>("tradeViewTest", fillSellPage),
        opens<PanelbuyPage>("tradePageTest", fillBuyPage),
        opens<PanelCellTradeGood>("cellSellTest"),
        opensList<PanelCellTradeGoodTable>("sellTableTest", showGoods),
        opens<PanelTradeItemInfo>("tradeItemInfoViewTest", showOwnGood),
    });
}
