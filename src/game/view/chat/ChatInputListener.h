#pragma once

class PanelChatInput;

/// Told which button the player presses beside the box that he types into.
class ChatInputListener {
public:
    virtual ~ChatInputListener() = default;
    virtual void onEmotionPressed(PanelChatInput* input) = 0;
    /// The text goes to this channel from now on.
    virtual void onChannelPressed(PanelChatInput* input, int channel) = 0;
};
