#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// A command of the developer console.
class TAVMsgCheatCode : public TAVFieldMsg<TAVMsgCheatCode, 100> {
public:
    explicit TAVMsgCheatCode(const std::string& command) : TAVFieldMsg(hex(command)) {}
};
