#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The heartbeat, with the time that the last answer brought.
class TAVMsgSync : public TAVFieldMsg<TAVMsgSync, 13> {
public:
    explicit TAVMsgSync(int32_t timeStamp) : TAVFieldMsg(timeStamp) {}
};
