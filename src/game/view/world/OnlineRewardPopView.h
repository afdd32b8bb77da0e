#pragma once

#include "platform/engine/tree/Layer.h"

/// The rewards for staying online.
class OnlineRewardPopView : public engine::Layer {
public:
    void setOnlineInfoIndex(int rewardID);
};
