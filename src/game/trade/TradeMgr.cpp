/*
 * The one manager is built on the first call of instance() and lives until the program ends. Each
 * other method here passes its own name to notBuilt and leaves its arguments unused;
 * getCurrentGood then returns null.
 */
#include "game/trade/TradeMgr.h"

#include "engine/util/NotBuilt.h"

TradeMgr* TradeMgr::instance() {
    static TradeMgr manager;
    return &manager;
}

void TradeMgr::clear() {
    notBuilt("TradeMgr::clear");
}

void TradeMgr::addSellTradeGood(TAVTradeGood* /*good*/) {
    notBuilt("TradeMgr::addSellTradeGood");
}

void TradeMgr::removeSellTradeGood(TAVTradeGood* /*good*/) {
    notBuilt("TradeMgr::removeSellTradeGood");
}

void TradeMgr::removeSellTradeGoodByID(int32_t /*id*/) {
    notBuilt("TradeMgr::removeSellTradeGoodByID");
}

void TradeMgr::setSellTradeList(const std::vector<engine::Ref<TAVTradeGood>>& /*goods*/) {
    notBuilt("TradeMgr::setSellTradeList");
}

TAVTradeGood* TradeMgr::getCurrentGood() {
    notBuilt("TradeMgr::getCurrentGood");
    return nullptr;
}
