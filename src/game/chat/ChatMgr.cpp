/*
 * Tells system messages from those of players by the sender's number and, for horns, the message
 * type.
 */
#include "game/chat/ChatMgr.h"

#include "engine/util/NotBuilt.h"
#include "game/data/social/TAVChatMsg.h"

namespace {

constexpr int kSystemSender = 10;
constexpr int kFirstPlayer = 10000;

}  // namespace

ChatMgr* ChatMgr::instance() {
    static ChatMgr manager;
    return &manager;
}

bool ChatMgr::isSystemMsg(const TAVChatMsg* message) const {
    return message && message->senderID == kSystemSender;
}

// Sender 10 is below 10000 as well, so a Horn from it passes both checks.
bool ChatMgr::isSystemSpeakerMsg(const TAVChatMsg* message) const {
    return message && message->chatMsgType == TAVChatMsg::Horn && message->senderID < kFirstPlayer;
}

void ChatMgr::addChatMsg(TAVChatMsg* /*message*/) {
    notBuilt("ChatMgr::addChatMsg");
}

void ChatMgr::clearMsgList() {
    notBuilt("ChatMgr::clearMsgList");
}
