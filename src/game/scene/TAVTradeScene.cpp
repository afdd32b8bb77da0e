/*
 * Reports both list updates to notBuilt; the goods passed in aren't read or kept.
 */
#include "game/scene/TAVTradeScene.h"

#include "engine/util/NotBuilt.h"

void TAVTradeScene::updateSellList() {
    notBuilt("TAVTradeScene::updateSellList");
}

void TAVTradeScene::refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& /*goods*/) {
    notBuilt("TAVTradeScene::refreshBuyListView");
}
