#pragma once

class PanelChatDisplayChannel;

/// Told which tab of the chat the player presses: a ChatMgr::CHANNEL_TYPE.
class ChatChannelDisplayListener {
public:
    virtual ~ChatChannelDisplayListener() = default;
    virtual void onDisplayChannelPressed(PanelChatDisplayChannel* bar, int tab) = 0;
};
