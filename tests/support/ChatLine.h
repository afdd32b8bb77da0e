#pragma once

#include "game/world/chat/ChatMgr.h"

/// A line as the server sends it.
struct ChatLine {
    int8_t channel = TAVChatMsg::World;
    int32_t sender = 10005;
    std::string name = "栗子";
    std::string text = "";
    int8_t kind = 0;  ///< TAVChatMsg::Horn, or a plain line.

    engine::Ref<TAVChatMsg> message() const {
        const auto message = engine::adopt(new TAVChatMsg);
        message->type = channel;
        message->senderID = sender;
        message->senderName = name;
        message->message = text;
        message->chatMsgType = kind;
        return message;
    }
};

/// Hands the line to the ChatMgr, as if it had just come.
inline engine::Ref<TAVChatMsg> say(const ChatLine& line) {
    const engine::Ref<TAVChatMsg> message = line.message();
    ChatMgr::instance()->addChatMsg(message);
    return message;
}
