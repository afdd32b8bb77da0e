#pragma once

#include <cstdint>
#include <string>

/// The requests for selling, and for buying from other players in the trade house.
class TradeRequests {
public:
    // Both overloads must stay in one class: if they came from two, a call through TAVMsgHelper would be
    // ambiguous
    /// Sells to a shop, at most 127 pieces.
    static void sendSellItem(int16_t slot, int32_t count);
    /// Offers it to other players.
    static void sendSellItem(int16_t slot, int8_t count, int32_t price, int32_t itemID);

    // What the player offers
    static void sendBrowseMyGood();
    static void sendTradeCancel(int32_t goodID);
    static void sendGetTradeMoney(int32_t goodID);

    // What other players offer
    static void sendBrowseGood(int32_t count);
    static void sendBrowseGood(int8_t zero, int8_t type, const std::string& keyword, int32_t fromLevel,
                               int32_t toLevel, int32_t grade, int32_t lastID, int32_t count);
    static void sendBuyGood(int32_t goodID);
};
