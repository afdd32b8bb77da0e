#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Tells the server where the player has walked.
class TAVMsgMove : public TAVFieldMsg<TAVMsgMove, 9> {
public:
    TAVMsgMove(int16_t gx, int16_t gy, int64_t mapID) : TAVFieldMsg(mapID, gx, gy) {}
};
