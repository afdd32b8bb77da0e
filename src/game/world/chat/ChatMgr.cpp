/*
 * Keeps the chat lines, decides which of them a tab shows, and holds what the player is typing.
 * Lines enter at the back through addChatMsg, or all together through setAllChatList;
 * getChannelMsg filters them afresh with isDisplayMsg on each call, so no list per tab has to be
 * kept in step. Special texts travel in the typed line as keys, which are indexes into
 * specialTextList: convertSpecialText has to run before that list is emptied.
 */
#include "game/world/chat/ChatMgr.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/OwnCharacter.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr int32_t kSystemSender = 10;
constexpr int32_t kServiceSenders[] = {12, 13};  // their lines don't show in the world tab

struct TypingTab {
    ChatMgr::CHANNEL_TYPE tab;
    TAVChatMsg::CHAT_MSG_TYPE channel;
};
// Searched in both directions by the two conversions below. Each tab and each channel occurs once,
// so the conversions are inverse to each other; whatever isn't listed gives NONE.
constexpr TypingTab kTypingTabs[] = {
    {ChatMgr::WorldTab, TAVChatMsg::World}, {ChatMgr::PrivateTab, TAVChatMsg::Private},
    {ChatMgr::AreaTab, TAVChatMsg::Area},   {ChatMgr::GuildTab, TAVChatMsg::Guild},
    {ChatMgr::TeamTab, TAVChatMsg::Team},
};

// Horns are recognised by chatMsgType, while the tabs sort by the separate field type.
bool isHorn(const TAVChatMsg* message) {
    return message && message->chatMsgType == TAVChatMsg::Horn;
}

}  // namespace

ChatMgr* ChatMgr::instance() {
    return OwnCharacter::part<ChatMgr>();
}

// ---- The lines

void ChatMgr::addChatMsg(TAVChatMsg* message) {
    if (!message) return;
    msgList.emplace_back(message);
    // The check follows the insertion and uses >=, so a list that grows here settles at
    // MAX_CHAT_MSG - 1 lines.
    if (msgList.size() >= TAVGameCfg::MAX_CHAT_MSG) msgList.pop_front();
}

void ChatMgr::setAllChatList(const std::vector<TAVChatMsg*>& messages) {
    // Takes a reference to each message before the list is cleared. The caller may pass messages
    // that only msgList keeps alive, and these would be gone after clearMsgList.
    const std::vector<engine::Ref<TAVChatMsg>> kept(messages.begin(), messages.end());
    clearMsgList();
    std::ranges::copy_if(kept, std::back_inserter(msgList),
                         [](const engine::Ref<TAVChatMsg>& each) { return each != nullptr; });
}

// ---- The tabs

bool ChatMgr::isDisplayMsg(int tab, int channel, int32_t senderID) {
    switch (tab) {
        case AllTab:
            return true;
        case WorldTab:
            return channel == TAVChatMsg::World && !std::ranges::count(kServiceSenders, senderID);
        case PrivateTab:
            return channel == TAVChatMsg::Private;
        case AreaTab:
            return channel == TAVChatMsg::Area;
        case SystemTab:
            return channel == TAVChatMsg::System;
        case GuildTab:
            return channel == TAVChatMsg::Guild || channel == TAVChatMsg::System;
        case TeamTab:
            return channel == TAVChatMsg::Team || channel == TAVChatMsg::System;
        default:
            return false;
    }
}

std::vector<TAVChatMsg*> ChatMgr::getChannelMsg(int tab) const {
    std::vector<TAVChatMsg*> shown;
    for (TAVChatMsg* message : msgList)
        if (isDisplayMsg(tab, message->type, message->senderID)) shown.push_back(message);
    return shown;
}

int ChatMgr::getInputChannelByChatViewChannelType(int tab) {
    const auto* found = std::ranges::find(kTypingTabs, tab, &TypingTab::tab);
    return found == std::end(kTypingTabs) ? NONE : found->channel;
}

int ChatMgr::getChatViewChannelTypeByInputChannel(int channel) {
    const auto* found = std::ranges::find(kTypingTabs, channel, &TypingTab::channel);
    return found == std::end(kTypingTabs) ? NONE : found->tab;
}

// ---- What the player types

std::string ChatMgr::createPrivateMsgHead() const {
    // ChatText.cpp recognises this head by a pattern, so its wording and link format can only be
    // changed in both places.
    if (inputChannel != TAVChatMsg::Private) return "";
    return "对" + ChatText::getPlayerNameHtml(privateTargetId, privateTargetName) + "说:";
}

std::string ChatMgr::getSpecialTextKey(size_t index) {
    return engine::formatted("/%d/", static_cast<int>(index));
}

void ChatMgr::appendSpecialText(std::string& text, const std::string& special) {
    // The size before push_back is the index that the new text will get: the first text has the
    // key "/0/", the second "/1/".
    text += getSpecialTextKey(specialTextList.size());
    specialTextList.push_back(special);
}

void ChatMgr::convertSpecialText(std::string& text) {
    for (size_t i = 0; i < specialTextList.size(); ++i)
        text = QVStringUtil::replaceStr(text, getSpecialTextKey(i), specialTextList[i]);
    cleanSpecialText();
}

// ---- Who has sent a line

bool ChatMgr::isSystemMsg(const TAVChatMsg* message) const {
    return message && message->senderID == kSystemSender;
}

bool ChatMgr::isSystemSpeakerMsg(const TAVChatMsg* message) const {
    // Splits the horns by sender id, together with isPlayerSpeakerMsg: PLAYER_ID_START itself
    // already counts as a player.
    return isHorn(message) && message->senderID < TAVGameCfg::PLAYER_ID_START;
}

bool ChatMgr::isPlayerSpeakerMsg(const TAVChatMsg* message) const {
    return isHorn(message) && message->senderID >= TAVGameCfg::PLAYER_ID_START;
}
