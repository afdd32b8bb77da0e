/*
 * Makes the window, fills its sell list straight away, and forwards later updates if there is a
 * window.
 */
#include "game/view/trade/TAVTradeScene.h"

TAVTradeScene::TAVTradeScene() : WindowScene(SYNCS_STEPS) {
    makeView();
    updateSellList();
}

void TAVTradeScene::updateSellList() {
    if (getView()) getView()->updateSellList();
}

void TAVTradeScene::refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods) {
    if (getView()) getView()->refreshBuyListView(goods);
}
