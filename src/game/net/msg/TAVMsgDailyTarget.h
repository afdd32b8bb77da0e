#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The targets of the day and their rewards.
class TAVMsgDailyTarget : public TAVFieldMsg<TAVMsgDailyTarget, 36> {
public:
    enum Op { Browse = 1, GetReward = 2 };

    static Ptr createBrowse() { return make(Browse); }
    static Ptr createGetReward(int32_t targetID) { return make(GetReward, targetID); }
};
