#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Sells an item of the bag to a shop.
class TAVMsgSellItem : public TAVFieldMsg<TAVMsgSellItem, 32> {
public:
    TAVMsgSellItem(int16_t slot, int8_t count) : TAVFieldMsg(slot, count) {}
};
