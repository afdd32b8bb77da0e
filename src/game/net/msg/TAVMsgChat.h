#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Says something, to everybody in a channel or to one player.
class TAVMsgChat : public TAVFieldMsg<TAVMsgChat, 20> {
public:
    TAVMsgChat(int8_t channel, int32_t targetID, const std::string& text)
        : TAVFieldMsg(channel, targetID, hex(text)) {}
};
