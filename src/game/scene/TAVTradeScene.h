#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVTradeGood;

/// The trade house.
class TAVTradeScene : public TAVBaseScene {
public:
    void backToPreviousScene() override {}

    void updateSellList();  ///< From what TradeMgr holds.
    void refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods);
};
