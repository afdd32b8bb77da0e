#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Makes an item by a learnt formula.
class TAVMsgMakeItem : public TAVFieldMsg<TAVMsgMakeItem, 39> {
public:
    TAVMsgMakeItem(int32_t formulaID, bool flag) : TAVFieldMsg(formulaID, flag) {}
};
