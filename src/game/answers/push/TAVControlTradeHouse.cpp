/*
 * Keeps the list of the player's goods on sale up to date. The message brings one good, TradeMgr
 * adds or removes it, and the open trade views then draw their lists anew.
 */
#include "game/answers/push/TAVControlTradeHouse.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/trade/TAVTradeView.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlTradeHouse::toString() {
    return "TradeHouse " + TAVControl::toString();
}

void TAVControlTradeHouse::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    engine::log("TAVControlTradeHouse op=%c", op);
    // Other ops end here with good still null, so execute changes no list for them.
    if (op != Add && op != Remove) return;
    engine::log("TAVControlTradeHouse op=%s", op == Add ? "OP_ADD" : "OP_REMOVE");
    good = in->readObject<TAVTradeGood>();
}

void TAVControlTradeHouse::execute() {
    log("TAVControlTradeHouse::execute");
    if (good && op == Add) {
        log("TAVControlTradeHouse::execute OP_ADD");
        log("tradegood=%s", good->toString().c_str());
        TradeMgr::instance()->addSellTradeGood(good);
    } else if (good && op == Remove) {
        log("TAVControlTradeHouse::execute OP_REMOVE");
        TradeMgr::instance()->removeSellTradeGood(good);
    }
    // Has to follow the change in TradeMgr, or the windows would show the list as it was before.
    for (auto* window : openViews<TAVTradeView>()) window->updateSellList();
}
