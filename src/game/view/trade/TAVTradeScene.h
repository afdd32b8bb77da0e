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

    // These pass the call on to the window, for callers that only know the scene
    void updateSellList();  ///< From what TradeMgr holds.
    void refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods);
};
