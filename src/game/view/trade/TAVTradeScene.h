#pragma once

#include <vector>

#include "game/view/scene/WindowScene.h"
#include "game/view/trade/TAVTradeView.h"

class TAVTradeGood;

/// The trade house.
class TAVTradeScene : public WindowScene<TAVTradeView> {
public:
    TAVTradeScene();

    void backToPreviousScene() override {}

    // What the window does, for those who know only the scene
    void updateSellList();  ///< From what TradeMgr holds.
    void refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods);
};
