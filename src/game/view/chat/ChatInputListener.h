#pragma once

class PanelChatInput;

/// Told what the player presses beside the line that he types.
class ChatInputListener {
public:
    virtual ~ChatInputListener() = default;
    virtual void onEmotionPressed(PanelChatInput* input) = 0;
    virtual void onChannelPressed(PanelChatInput* input, int channel) = 0;  ///< It goes there from now on.
};
