#pragma once

#include "platform/engine/tree/Layer.h"

/// The rewards for signing in each day.
class TAVLoginRewardPopupView : public engine::Layer {
public:
    void onGetReward();  ///< Shows today's as taken.
};
