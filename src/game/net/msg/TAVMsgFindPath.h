#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks which maps lie on the way from one map to another.
class TAVMsgFindPath : public TAVFieldMsg<TAVMsgFindPath, 26> {
public:
    TAVMsgFindPath(int32_t fromMap, int32_t toMap) : TAVFieldMsg(fromMap, toMap) {}
};
