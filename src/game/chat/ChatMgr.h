#pragma once

class TAVChatMsg;

/// Keeps the latest chat messages and knows whom they come from.
class ChatMgr {
public:
    static ChatMgr* instance();

    void addChatMsg(TAVChatMsg* message);
    void clearMsgList();

    // False for no message.
    bool isSystemMsg(const TAVChatMsg* message) const;
    bool isSystemSpeakerMsg(const TAVChatMsg* message) const;  ///< A world horn that no player has blown.
};
