/*
 * Builds shop messages and sends them over the default Socket mode. Browsing, buying and
 * exchanging are variants of TAVMsgItemShop, while `sendBrowseItemShop` uses a message class of
 * its own.
 */
#include "game/net/requests/ShopRequests.h"

#include "game/net/msg/TAVMsgBrowseItemShop.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/net/requests/Send.h"

void ShopRequests::sendBrowseShop(int32_t shopID) {
    send(*TAVMsgItemShop::createBrowse(shopID));
}

void ShopRequests::sendBuyShop(int32_t shopID, int32_t goodID, int16_t count) {
    send(*TAVMsgItemShop::createBuy(shopID, goodID, count));
}

void ShopRequests::sendExchangeShop(int32_t shopID, int32_t goodID, int16_t count) {
    send(*TAVMsgItemShop::createExchange(shopID, goodID, count));
}

void ShopRequests::sendBrowseItemShop(int32_t shopID) {
    send(TAVMsgBrowseItemShop(shopID));
}

// Builds the same message as `sendBuyShop`, but the parameter is a signed byte, so at most 127
// pieces fit.
void ShopRequests::sendBuyShopItem(int32_t shopID, int32_t goodID, int8_t count) {
    send(*TAVMsgItemShop::createBuy(shopID, goodID, count));
}
