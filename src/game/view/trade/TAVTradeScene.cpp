#include "game/view/trade/TAVTradeScene.h"

#include "game/world/trade/TradeMgr.h"
#include "platform/engine/base/Log.h"

TAVTradeScene::TAVTradeScene() : WindowScene(SYNCS_STEPS) {
    makeView();
    updateSellList();
}

void TAVTradeScene::updateSellList() {
    const TradeMgr::Goods& goods = TradeMgr::instance()->getSellTradeList();
    engine::log("SellGoodListSize=%zu", goods.size());
    if (getView()) getView()->updateSellTable(goods);
}

void TAVTradeScene::refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods) {
    if (getView()) getView()->refreshBuyListView(goods);
}
