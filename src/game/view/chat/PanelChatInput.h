#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class EditBox;
}
class ChatInputListener;

/// Where the player types what he says, with the channel that it goes to.
class PanelChatInput : public LayoutView<PanelChatInput> {
public:
    static constexpr const char* LAYOUT = "chatInputView";
    static const LayoutBindings<PanelChatInput> s_bindings;

    void setListener(ChatInputListener* listener) { m_listener = listener; }
    void setChatChannel(int channel);  ///< A TAVChatMsg::CHAT_MSG_TYPE. The ChatMgr has it from now on.
    int getNextInputChannel() const;   ///< To which the button of the channel leads.
    void appendFaceText(int index);    ///< Counted from 0. One that doesn't fit isn't added.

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
