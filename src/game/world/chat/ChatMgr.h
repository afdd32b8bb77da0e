#pragma once

#include <cstdint>
#include <deque>
#include <string>
#include <vector>

#include "game/data/social/TAVChatMsg.h"
#include "platform/engine/base/Ref.h"

/// The player's chat: the latest lines, the tab that he reads, and the channel in which he writes.
class ChatMgr {
public:
    /// The tabs of the chat, in the order of their buttons. Lines have a TAVChatMsg::CHAT_MSG_TYPE.
    enum CHANNEL_TYPE : int8_t {
        AllTab = 0,
        WorldTab,
        PrivateTab,
        AreaTab,
        SystemTab,  ///< Lines that no player has typed.
        GuildTab,
        TeamTab,
        TabCount
    };
    static constexpr int NONE = -1;  ///< No tab, or no channel to type into.

    static ChatMgr* instance();

    // The lines, the oldest first. When there are too many, the oldest one is removed.
    std::deque<engine::Ref<TAVChatMsg>> msgList;
    void addChatMsg(TAVChatMsg* message);
    void setAllChatList(const std::vector<TAVChatMsg*>& messages);  ///< Replaces all lines.
    void clearMsgList() { msgList.clear(); }

    // The tabs. The player can't type in AllTab and SystemTab: they have no channel.
    int displayChannel = AllTab;
    static bool isDisplayMsg(int tab, int channel, int32_t senderID);
    std::vector<TAVChatMsg*> getChannelMsg(int tab) const;  ///< The lines that this tab shows.
    static int getInputChannelByChatViewChannelType(int tab);
    static int getChatViewChannelTypeByInputChannel(int channel);

    // What the player types
    int inputChannel = TAVChatMsg::World;
    int32_t privateTargetId = 0;  ///< The player to whom he writes in private; below 1 for nobody.
    std::string privateTargetName;
    std::string createPrivateMsgHead() const;  ///< The beginning of a private line: "对 … 说:". Else "".

    // Special texts, such as links. The typed line has a key for each; the text replaces the key when the
    // line is sent
    std::vector<std::string> specialTextList;
    static std::string getSpecialTextKey(size_t index);
    void appendSpecialText(std::string& text, const std::string& special);
    void convertSpecialText(std::string& text);  ///< Replaces the keys by the texts, and forgets the texts.
    void cleanSpecialText() { specialTextList.clear(); }

    // Who has sent a line. False for null.
    bool isSystemMsg(const TAVChatMsg* message) const;
    bool isSystemSpeakerMsg(const TAVChatMsg* message) const;  ///< A world horn from the system.
    bool isPlayerSpeakerMsg(const TAVChatMsg* message) const;

private:
    friend class OwnCharacter;
    ChatMgr() = default;
};
