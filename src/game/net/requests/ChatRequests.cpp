/*
 * Wraps a channel, a target and a text in one TAVMsgChat and sends it.
 */
#include "game/net/requests/ChatRequests.h"

#include "game/net/msg/TAVMsgChat.h"
#include "game/net/requests/Send.h"

void ChatRequests::sendChat(int8_t channel, int32_t targetID, const std::string& message) {
    send(TAVMsgChat(channel, targetID, message));
}
