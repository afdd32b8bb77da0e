#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A line of the chat.
class TAVChatMsg : public TAVIData, public engine::Object {
public:
    enum CHAT_MSG_TYPE : int8_t { Area = 1, Private = 2, World = 3, Team = 4, Guild = 5, System = 6 };
    static constexpr int8_t Horn = 1;  ///< The chatMsgType of a world horn: its text shows in a banner, too.

    bool isSpeakMsg() const;  ///< A world horn. The chat gives it its own label and colour.

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int8_t type = 0;  ///< The channel.
    int32_t senderID = 0;
    std::string senderName;
    int8_t senderSex = 0;
    std::string message;
    int32_t receiverID = 0;  ///< The receiver of a private message, else 0.
    int8_t chatMsgType = 0;  ///< Horn, or a plain line.
};
