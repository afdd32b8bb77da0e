#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Improves a piece of equipment.
class TAVMsgImproveItem : public TAVFieldMsg<TAVMsgImproveItem, 40> {
public:
    TAVMsgImproveItem(int16_t slot, int32_t itemID) : TAVFieldMsg(slot, itemID) {}
};
