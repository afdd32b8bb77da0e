#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The way across the maps.
class TAVMsgFindPath : public TAVFieldMsg<TAVMsgFindPath, 26> {
public:
    TAVMsgFindPath(int32_t fromMap, int32_t toMap) : TAVFieldMsg(fromMap, toMap) {}
};
