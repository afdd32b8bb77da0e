#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Orders an offer that is paid with real money.
class TAVMsgCreatePayOrder : public TAVFieldMsg<TAVMsgCreatePayOrder, 51> {
public:
    explicit TAVMsgCreatePayOrder(int32_t payID) : TAVFieldMsg(payID) {}
};
