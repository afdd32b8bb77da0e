/*
 * Follows own goods for sale, goods of others and the current good through adding, removing and
 * clearing in a TradeMgr. Goods are told apart by m_id and not by object, since good() makes a new
 * one at each call.
 */
#include "game/world/trade/TradeMgr.h"

#include <gmock/gmock.h>

#include "tests/support/TradeGood.h"

using testing::ElementsAre;

namespace {

std::vector<int32_t> idsOf(const TradeMgr::Goods& goods) {
    std::vector<int32_t> ids;
    for (const auto& good : goods) ids.push_back(good->m_id);
    return ids;
}

engine::Ref<TAVTradeGood> good(int32_t id) {
    return tradeGood(id, 4001, 1, 100);
}

}  // namespace

TEST(TradeMgr, HasTheNewestOwnGoodFirst) {
    TradeMgr trade;
    trade.setSellTradeList({good(3), good(2), good(2)});
    // The new good goes to the front: 4, 3, 2, 2. The next line takes the first 2 and leaves 4, 3,
    // 2.
    trade.addSellTradeGood(good(4));
    trade.removeSellTradeGood(good(2));
    EXPECT_THAT(idsOf(trade.getSellTradeList()), ElementsAre(4, 3, 2))
        << "only the first one of that id goes";
    trade.removeSellTradeGoodByID(7);
    trade.setCurrentGood(trade.getSellTradeList().front());
    trade.clear();
    EXPECT_THAT(idsOf(trade.getSellTradeList()), ElementsAre());
    EXPECT_EQ(trade.getCurrentGood()->getIncome(), 90) << "the reply still asks for it";
}

TEST(TradeMgr, TakesEachGoodOfOthersOnce) {
    TradeMgr trade;
    trade.addBuyTradeList({good(9), good(8)});
    // 8 is there already and is passed over; 7 goes to the end.
    trade.addBuyTradeList({good(8), good(7)});
    EXPECT_THAT(idsOf(trade.getBuyTradeList()), ElementsAre(9, 8, 7));
    trade.getSearchData()->setSearchData("苹果", 1, 20, 3, 4);
    EXPECT_EQ(trade.getSearchData()->toString(),
              " m_keyWord=苹果 m_fromSearchLevel=1 m_toSearchLevel=20 m_searchGrade=3 m_type=4");
    // Empties the list of goods and resets the search with it.
    trade.clearBuyGood();
    EXPECT_EQ(trade.getSearchData()->toString(),
              " m_keyWord= m_fromSearchLevel=0 m_toSearchLevel=0 m_searchGrade=0 m_type=0");
    EXPECT_THAT(idsOf(trade.getBuyTradeList()), ElementsAre());
}
