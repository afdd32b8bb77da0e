#pragma once

#include <cstdint>
#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/world/trade/SearchData.h"
#include "platform/engine/base/Ref.h"

/// The data that the pages of the trade house share: the own goods, and the search in the goods of other
/// players.
class TradeMgr {
public:
    using Goods = std::vector<engine::Ref<TAVTradeGood>>;

    static TradeMgr* instance();

    void clear();  ///< Each visit begins without goods.

    // The own goods, the newest first. Replies and pushes change them
    const Goods& getSellTradeList() const { return m_sellList; }
    void setSellTradeList(const Goods& goods) { m_sellList = goods; }
    void addSellTradeGood(TAVTradeGood* good);
    void removeSellTradeGood(TAVTradeGood* good);  ///< Removes the first good with the same id.
    void removeSellTradeGoodByID(int32_t id);

    /// The own good that the player has last taken back, or whose money he has taken. It is kept for the
    /// reply, which arrives when the good has already left the list.
    TAVTradeGood* getCurrentGood() const { return m_currentGood; }
    void setCurrentGood(TAVTradeGood* good) { m_currentGood = good; }

    // Goods of others
    const Goods& getBuyTradeList() const { return m_buyList; }
    void addBuyTradeList(const Goods& goods);  ///< Adds the goods that aren't in the list yet.
    void clearBuyGood();                       ///< Forgets the goods and the search.

    SearchData* getSearchData() const { return m_searchData; }  ///< Never null.
    void setSearchData(SearchData* data) { m_searchData = data; }
    bool isNewSearch() const { return m_isNewSearch; }  ///< The next page to arrive begins a new list.
    void setNewSearch(bool isNewSearch) { m_isNewSearch = isNewSearch; }

private:
    Goods m_sellList;
    Goods m_buyList;
    engine::Ref<SearchData> m_searchData = engine::adopt(new SearchData);
    engine::Ref<TAVTradeGood> m_currentGood;
    bool m_isNewSearch = false;
};
