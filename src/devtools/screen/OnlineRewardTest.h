#pragma once

#include "devtools/screen/ScreenTest.h"

/// The rewards for staying online, and for the targets of the day.
class OnlineRewardTest : public ScreenTest {
public:
    static const char* getName() { return "RewardTest"; }
    static OnlineRewardTest* create() { return new OnlineRewardTest; }

    OnlineRewardTest();
};
