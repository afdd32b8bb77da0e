#pragma once

#include "platform/engine/tree/Layer.h"

/// The rewards for staying online.
class OnlineRewardPopView : public engine::Layer {
public:
    static OnlineRewardPopView* create();  ///< Null when it can't be made.
    void setOnlineInfoIndex(int rewardID);
};
