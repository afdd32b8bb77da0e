/*
 * Sends the name in hex, then the job before the sex, two fixed zeros and the login data.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Creates a character.
class TAVMsgCreatePlayer : public TAVFieldMsg<TAVMsgCreatePlayer, 3> {
public:
    TAVMsgCreatePlayer(int32_t loginSessionID, const std::string& loginUID, const std::string& cpID,
                       const std::string& name, int32_t sex, int32_t job)
        : TAVFieldMsg(hex(name), job, sex, 0, 0, raw(cpID), raw(loginUID), loginSessionID) {}
};
