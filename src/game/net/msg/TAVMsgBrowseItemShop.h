#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks what a shop offers.
class TAVMsgBrowseItemShop : public TAVFieldMsg<TAVMsgBrowseItemShop, 15> {
public:
    explicit TAVMsgBrowseItemShop(int32_t shopID) : TAVFieldMsg(shopID) {}
};
