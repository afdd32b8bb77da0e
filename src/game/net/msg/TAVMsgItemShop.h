#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Looks at a shop and buys there.
class TAVMsgItemShop : public TAVFieldMsg<TAVMsgItemShop, 15> {
public:
    enum Op { Browse = 1, Buy = 2, Exchange = 3 };

    static Ptr createBrowse(int32_t shopID) { return make(Browse, shopID); }
    static Ptr createBuy(int32_t shopID, int32_t goodID, int16_t count) {
        return make(Buy, shopID, goodID, count);
    }
    /// Pays with items instead of money.
    static Ptr createExchange(int32_t shopID, int32_t goodID, int16_t count) {
        return make(Exchange, shopID, goodID, count);
    }
};
