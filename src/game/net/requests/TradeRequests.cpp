/*
 * Sends sales to a shop with TAVMsgSellItem, and everything about the trade house with variants of
 * TAVMsgTradeHouse. The overloads are told apart by the number of their arguments.
 */
#include "game/net/requests/TradeRequests.h"

#include "game/net/msg/TAVMsgSellItem.h"
#include "game/net/msg/TAVMsgTradeHouse.h"
#include "game/net/requests/Send.h"

// The message takes the count as a signed byte, so the caller must keep it to 127 or less: 127
// goes out as 127.
void TradeRequests::sendSellItem(int16_t slot, int32_t count) {
    send(TAVMsgSellItem(slot, static_cast<int8_t>(count)));
}

// The factory takes one value more than this method, between price and item ID, and it is 0 for
// each offer made here.
void TradeRequests::sendSellItem(int16_t slot, int8_t count, int32_t price, int32_t itemID) {
    send(*TAVMsgTradeHouse::createSellItem(slot, count, price, 0, itemID));
}

void TradeRequests::sendBrowseMyGood() {
    send(*TAVMsgTradeHouse::createBrowseMyGood());
}

void TradeRequests::sendTradeCancel(int32_t goodID) {
    send(*TAVMsgTradeHouse::createCancel(goodID));
}

void TradeRequests::sendGetTradeMoney(int32_t goodID) {
    send(*TAVMsgTradeHouse::createGetMoney(goodID));
}

void TradeRequests::sendBrowseGood(int32_t count) {
    send(*TAVMsgTradeHouse::createBrowseGood(count));
}

void TradeRequests::sendBrowseGood(int8_t zero, int8_t type, const std::string& keyword, int32_t fromLevel,
                                   int32_t toLevel, int32_t grade, int32_t lastID, int32_t count) {
    send(*TAVMsgTradeHouse::createBrowseGood(zero, type, keyword, fromLevel, toLevel, grade, lastID, count));
}

void TradeRequests::sendBuyGood(int32_t goodID) {
    send(*TAVMsgTradeHouse::createBuyItem(goodID));
}
