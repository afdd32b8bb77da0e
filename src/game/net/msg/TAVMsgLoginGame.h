#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Enters the game with a character.
class TAVMsgLoginGame : public TAVFieldMsg<TAVMsgLoginGame, 5> {
public:
    TAVMsgLoginGame(int32_t playerID, int32_t loginSessionID, const std::string& loginUID)
        : TAVFieldMsg(playerID, raw(loginUID), loginSessionID) {}
};
