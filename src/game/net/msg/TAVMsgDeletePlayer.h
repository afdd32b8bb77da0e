/*
 * Sends the character first and the login data after it, unlike the order of the parameters.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Deletes a character.
class TAVMsgDeletePlayer : public TAVFieldMsg<TAVMsgDeletePlayer, 4> {
public:
    TAVMsgDeletePlayer(int32_t loginSessionID, const std::string& loginUID, int32_t playerID)
        : TAVFieldMsg(playerID, raw(loginUID), loginSessionID) {}
};
