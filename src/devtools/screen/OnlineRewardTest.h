#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class OnlineRewardTest : public BaseTest {
public:
    static const char* getName() { return "RewardTest"; }
    static OnlineRewardTest* create() {
        notBuilt("OnlineRewardTest");
        return nullptr;
    }
};
