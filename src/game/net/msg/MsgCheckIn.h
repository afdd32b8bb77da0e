#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Signs in for today's reward.
class MsgCheckIn : public TAVFieldMsg<MsgCheckIn, 54> {
public:
    static Ptr createMsgCheckIn() { return make(); }
};
