#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Sells to other players, and buys from them.
class TAVMsgTradeHouse : public TAVFieldMsg<TAVMsgTradeHouse, 44> {
public:
    enum Op { SellItem = 1, BuyItem = 10, Cancel = 11, GetMoney = 12, BrowseGood = 13, BrowseMyGood = 14 };

    static Ptr createSellItem(int16_t slot, int8_t count, int32_t price, int32_t d, int32_t itemID) {
        return make(SellItem, slot, itemID, count, price, d);
    }
    static Ptr createBuyItem(int32_t goodID) { return make(BuyItem, goodID); }
    static Ptr createCancel(int32_t goodID) { return make(Cancel, goodID); }
    static Ptr createGetMoney(int32_t goodID) { return make(GetMoney, goodID); }
    static Ptr createBrowseGood(int8_t a, int8_t b, const std::string& text, int32_t c, int32_t d, int32_t e,
                                int32_t f, int32_t g) {
        return make(BrowseGood, a, b, hex(text), c, d, e, f, g);
    }
    static Ptr createBrowseGood(int32_t g) { return createBrowseGood(0, 0, "", 0, 0, 0, 0, g); }
    static Ptr createBrowseMyGood() { return make(BrowseMyGood); }
};
