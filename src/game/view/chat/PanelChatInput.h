#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class EditBox;
}
class ChatInputListener;

/// The box in which the player types a line, and the button for the channel that the line goes to.
class PanelChatInput : public LayoutView<PanelChatInput> {
public:
    static constexpr const char* LAYOUT = "chatInputView";
    static const LayoutBindings<PanelChatInput> s_bindings;

    void setListener(ChatInputListener* listener) { m_listener = listener; }
    void setChatChannel(int channel);  ///< A TAVChatMsg::CHAT_MSG_TYPE. Also tells the ChatMgr.
    int getNextInputChannel() const;   ///< The channel after the next press of its button.
    /// Faces count from 0. A face that is too long for the rest of the line isn't added.
    void appendFaceText(int index);

    void onLoadCompleted() override;

private:
    void onChannelPressed();
    void onEmotionPressed();
    void onSendPressed();

    engine::Weak<engine::Button> m_channelButton;
    engine::Weak<engine::Button> m_emotionButton;
    engine::Weak<engine::Label> m_channelText;
    engine::Weak<engine::Layer> m_inputLayer;
    engine::Weak<engine::EditBox> m_editBox;
    engine::Weak<ChatInputListener> m_listener;
    int m_channel = 0;
};
