#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Sells to other players, and buys from them.
class TAVMsgTradeHouse : public TAVFieldMsg<TAVMsgTradeHouse, 44> {
public:
    enum Op { SellItem = 1, BuyItem = 10, Cancel = 11, GetMoney = 12, BrowseGood = 13, BrowseMyGood = 14 };

    static Ptr createSellItem(int16_t slot, int8_t count, int32_t price, int32_t unused, int32_t itemID) {
        return make(SellItem, slot, itemID, count, price, unused);
    }
    static Ptr createBuyItem(int32_t goodID) { return make(BuyItem, goodID); }
    static Ptr createCancel(int32_t goodID) { return make(Cancel, goodID); }
    static Ptr createGetMoney(int32_t goodID) { return make(GetMoney, goodID); }
    /// Asks for the next `count` goods after the one with `lastID`. The first value is always 0.
    static Ptr createBrowseGood(int8_t unused, int8_t type, const std::string& keyword, int32_t fromLevel,
                                int32_t toLevel, int32_t grade, int32_t lastID, int32_t count) {
        return make(BrowseGood, unused, type, hex(keyword), fromLevel, toLevel, grade, lastID, count);
    }
    /// Asks for the first `count` goods, of any kind.
    static Ptr createBrowseGood(int32_t count) { return createBrowseGood(0, 0, "", 0, 0, 0, 0, count); }
    static Ptr createBrowseMyGood() { return make(BrowseMyGood); }
};
