/*
 * Tests how the list of goods grows page by page. A pull beyond the end asks for more, and an
 * answer is given by hand, so the tests can count requests and choose what comes back. Goods that
 * overlap, a page still on its way and an empty page are the cases that matter.
 */
#include "game/view/trade/PanelBuy.h"

#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/TableView.h"
#include "tests/support/RequestsBy.h"
#include "tests/support/Screen.h"
#include "tests/support/TradeGood.h"
#include "tests/support/VillageViews.h"

namespace {

/// The page of the trade house that lists the goods of others, without a server.
class GoodsOfOthers : public VillageViews {
protected:
    static constexpr int kTradeHouse = 44;

    GoodsOfOthers() {
        TradeMgr::instance()->clear();
        scene->addChild(page);
        engine::TestDriver::frame();
    }

    // Both ends are included, so 1 and 9 give nine goods. With a last id below the first, as in 1
    // and 0, the page is empty.
    void answer(int32_t first, int32_t last) const {  ///< With goods of these ids.
        constexpr int32_t kApple = 4001;
        PanelBuy::Goods goods;
        for (int32_t id = first; id <= last; ++id) goods.push_back(tradeGood(id, kApple, 1, 100));
        page->refreshBuyListView(goods);
    }
    static engine::TableView* list() { return Screen::foremost<engine::TableView>(); }
    /// How many pages are asked for when a finger pulls the list beyond its end.
    static int pull() {
        return requestsBy(kTradeHouse, [] {
            // One pull moves through several offsets past the end and back to 0, yet it may ask
            // just once.
            for (const float offset : {5.f, 11.f, 12.f, 0.f}) list()->setContentOffset({0, offset});
        });
    }

    const engine::Ref<PanelBuy> page = PanelBuy::createView();
};

}  // namespace

TEST_F(GoodsOfOthers, ComeOnePageAtATime) {
    answer(1, 9);
    EXPECT_EQ(pull(), 0) << "nine are all that there are";
    answer(9, 14);
    const float rows = list()->contentSize().height;
    EXPECT_EQ(list()->contentOffset(), list()->minOffset());

    EXPECT_EQ(pull(), 1);
    EXPECT_EQ(pull(), 0) << "that page hasn't come yet";
    // All four goods are known already, so no row is added, but the page has come and the next
    // pull may ask again.
    answer(11, 14);
    EXPECT_EQ(list()->contentSize().height, rows) << "each good is listed once";
    EXPECT_EQ(pull(), 1);
    answer(15, 18);
    EXPECT_GT(list()->contentSize().height, rows);
    // New rows must not throw the player back to the start of the list.
    EXPECT_EQ(list()->contentOffset().y, -135) << "near the former end";

    EXPECT_EQ(pull(), 1);
    // An empty page marks the end, and from then on pulling asks for nothing.
    answer(1, 0);
    Screen::waitFor("已经到底了!");
    EXPECT_EQ(pull(), 0) << "there are no more";
    EXPECT_EQ(requestsBy(kTradeHouse, [] { Screen::press("显示全部"); }), 1);
    answer(1, 10);
    // Asking for everything again has lifted that end, so a pull works once more.
    EXPECT_EQ(pull(), 1);
}
