#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Takes the reward for staying online.
class TAVMsgGetOnlineReward : public TAVFieldMsg<TAVMsgGetOnlineReward, 60> {
public:
    static Ptr createMsg() { return make(); }
};
