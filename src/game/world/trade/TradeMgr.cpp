/*
 * Keeps two separate lists, the player's own goods and the results of a search, together with the
 * terms of that search. Pages of results are added through addBuyTradeList; before the results of
 * other terms come in, clearBuyGood has to drop the old ones, as adding never removes any.
 */
#include "game/world/trade/TradeMgr.h"

#include <algorithm>

#include "game/data/player/OwnCharacter.h"

namespace {

TradeMgr::Goods::const_iterator find(const TradeMgr::Goods& goods, int32_t id) {
    return std::ranges::find_if(goods, [id](const auto& good) { return good->m_id == id; });
}

}  // namespace

TradeMgr* TradeMgr::instance() {
    return OwnCharacter::part<TradeMgr>();
}

// m_currentGood is kept, so a late reply can still find it.
void TradeMgr::clear() {
    m_sellList.clear();
    clearBuyGood();
    m_isNewSearch = false;
}

void TradeMgr::addSellTradeGood(TAVTradeGood* good) {
    m_sellList.insert(m_sellList.begin(), good);
}

void TradeMgr::removeSellTradeGood(TAVTradeGood* good) {
    if (good) removeSellTradeGoodByID(good->m_id);
}

void TradeMgr::removeSellTradeGoodByID(int32_t id) {
    const auto good = find(m_sellList, id);
    if (good != m_sellList.end()) m_sellList.erase(good);
}

void TradeMgr::addBuyTradeList(const Goods& goods) {
    // Goods are compared with the list as it was before this call. With 1 and 2 in the list, a
    // page of 2 and 3 gives 1, 2, 3.
    const Goods known = m_buyList;
    std::ranges::copy_if(goods, std::back_inserter(m_buyList),
                         [&known](const auto& good) { return find(known, good->m_id) == known.end(); });
}

void TradeMgr::clearBuyGood() {
    m_buyList.clear();
    // The search object is emptied in place, so whoever holds the pointer from getSearchData sees
    // the change.
    m_searchData->clear();
}
