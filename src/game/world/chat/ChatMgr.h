#pragma once

#include <cstdint>
#include <deque>
#include <string>
#include <vector>

#include "game/data/social/TAVChatMsg.h"
#include "platform/engine/base/Ref.h"

/// The chat as the player has it: the latest lines, which of them he reads, and where goes what he types.
class ChatMgr {
public:
    /// The tabs of the chat, in the order of their buttons. Lines have a TAVChatMsg::CHAT_MSG_TYPE.
    enum CHANNEL_TYPE : int8_t {
        AllTab = 0,
        WorldTab,
        PrivateTab,
        AreaTab,
        SystemTab,  ///< What nobody has typed.
        GuildTab,
        TeamTab,
        TabCount
    };
    static constexpr int NONE = -1;  ///< No tab, or no channel to type into.

    static ChatMgr* instance();

    // The lines, from the oldest on. A new one pushes the oldest out when there are enough.
    std::deque<engine::Ref<TAVChatMsg>> msgList;
    void addChatMsg(TAVChatMsg* message);
    void setAllChatList(const std::vector<TAVChatMsg*>& messages);  ///< In place of all others.
    void clearMsgList() { msgList.clear(); }

    // The tabs. The first and the system's have no channel of their own.
    int displayChannel = AllTab;
    static bool isDisplayMsg(int tab, int channel, int32_t senderID);
    std::vector<TAVChatMsg*> getChannelMsg(int tab) const;  ///< What one of them shows.
    static int getInputChannelByChatViewChannelType(int tab);
    static int getChatViewChannelTypeByInputChannel(int channel);

    // What the player types
    int inputChannel = TAVChatMsg::World;
    int32_t privateTargetId = 0;  ///< With whom he talks in private; below 1 for nobody.
    std::string privateTargetName;
    std::string createPrivateMsgHead() const;  ///< Before a private line: "对 … 说:". Else "".

    // Texts that a line names, and that take their places when it is sent
    std::vector<std::string> specialTextList;
    static std::string getSpecialTextKey(size_t index);
    void appendSpecialText(std::string& text, const std::string& special);
    void convertSpecialText(std::string& text);  ///< They are used up.
    void cleanSpecialText() { specialTextList.clear(); }

    // Whom a line comes from. False for no line.
    bool isSystemMsg(const TAVChatMsg* message) const;
    bool isSystemSpeakerMsg(const TAVChatMsg* message) const;  ///< A world horn that no player has blown.
    bool isPlayerSpeakerMsg(const TAVChatMsg* message) const;

private:
    friend class OwnCharacter;
    ChatMgr() = default;
};
