#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The heartbeat. It carries the time stamp of the last answer.
class TAVMsgSync : public TAVFieldMsg<TAVMsgSync, 13> {
public:
    explicit TAVMsgSync(int32_t timeStamp) : TAVFieldMsg(timeStamp) {}
};
