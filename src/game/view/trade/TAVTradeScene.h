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

    // These only pass the call on to the window
    void updateSellList();  ///< From what TradeMgr holds.
    void refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods);
};
