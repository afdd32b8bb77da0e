#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Makes an item with a learned formula. The materials come from the bag; `buyMaterials` buys those that are
/// missing.
class TAVMsgMakeItem : public TAVFieldMsg<TAVMsgMakeItem, 39> {
public:
    TAVMsgMakeItem(int32_t formulaID, bool buyMaterials) : TAVFieldMsg(formulaID, buyMaterials) {}
};
