#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Makes an item by a learnt formula, of the materials in the bag or also of bought ones.
class TAVMsgMakeItem : public TAVFieldMsg<TAVMsgMakeItem, 39> {
public:
    TAVMsgMakeItem(int32_t formulaID, bool buyMaterials) : TAVFieldMsg(formulaID, buyMaterials) {}
};
