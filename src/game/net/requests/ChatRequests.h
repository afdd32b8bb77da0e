#pragma once

#include <cstdint>
#include <string>

/// The requests for the chat.
class ChatRequests {
public:
    /// To everybody in the channel, or to one player.
    static void sendChat(int8_t channel, int32_t targetID, const std::string& message);
};
