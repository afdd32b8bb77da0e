#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for the day's targets, or takes the reward of one.
class TAVMsgDailyTarget : public TAVFieldMsg<TAVMsgDailyTarget, 36> {
public:
    enum Op { Browse = 1, GetReward = 2 };

    static Ptr createBrowse() { return make(Browse); }
    static Ptr createGetReward(int32_t targetID) { return make(GetReward, targetID); }
};
