/*
 * Sends the code as plain text, from which `raw` drops `&` and control characters.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Redeems a gift code.
class TAVMsgExchangeCode : public TAVFieldMsg<TAVMsgExchangeCode, 53> {
public:
    explicit TAVMsgExchangeCode(const std::string& code) : TAVFieldMsg(raw(code)) {}
};
