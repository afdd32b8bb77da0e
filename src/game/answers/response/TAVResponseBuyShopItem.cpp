/*
 * Reads the common part of an answer and logs its arrival; neither a view nor the player's items
 * are changed here.
 */
#include "game/answers/response/TAVResponseBuyShopItem.h"

#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBuyShopItem::toString() {
    return "BuyShopItem " + TAVResponse::toString();
}

void TAVResponseBuyShopItem::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseBuyShopItem::execute() {
    log("ResponseBuyShopItem::execute");
}
