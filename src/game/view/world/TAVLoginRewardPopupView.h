#pragma once

#include "platform/engine/tree/Layer.h"

/// The rewards for signing in each day.
class TAVLoginRewardPopupView : public engine::Layer {
public:
    static constexpr int TAG = 43289;  ///< By which the answer to the sign-in finds it.

    static TAVLoginRewardPopupView* create();  ///< Null when it can't be made.
    void refreshLoginRewardView();
    void onGetReward();  ///< Shows today's as taken.
};
