#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The way across the maps.
class TAVMsgFindPath : public TAVFieldMsg<TAVMsgFindPath, 26> {
public:
    TAVMsgFindPath(int32_t a, int32_t b) : TAVFieldMsg(a, b) {}
};
