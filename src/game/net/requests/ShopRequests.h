#pragma once

#include <cstdint>

/// The requests for buying in shops. Selling to them is in TradeRequests.
class ShopRequests {
public:
    static void sendBrowseShop(int32_t shopID);
    static void sendBuyShop(int32_t shopID, int32_t goodID, int16_t count);
    static void sendExchangeShop(int32_t shopID, int32_t goodID, int16_t count);  ///< For items, not money.

    // For the developers' console
    static void sendBrowseItemShop(int32_t shopID);
    static void sendBuyShopItem(int32_t shopID, int32_t goodID, int8_t count);
};
