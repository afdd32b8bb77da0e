#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Donates, and takes the reward for it.
class TAVMsgDonate : public TAVFieldMsg<TAVMsgDonate, 37> {
public:
    enum Op { Donate = 1, GetReward = 2 };

    static Ptr createDonate(int32_t times) { return make(Donate, times); }
    static Ptr createGetReward() { return make(GetReward); }
};
