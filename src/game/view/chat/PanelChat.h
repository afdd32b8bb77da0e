#pragma once

#include "game/view/LayoutView.h"
#include "game/view/chat/ChatChannelDisplayListener.h"
#include "game/view/chat/ChatEmotionListener.h"
#include "game/view/chat/ChatInputListener.h"

namespace engine {
class ColorLayer;
class IntervalAction;
}  // namespace engine
class PanelChatDisplayChannel;
class PanelChatEmotion;
class PanelChatInput;
class PanelChatMsgDisplay;
class TAVChatMsg;

/// The chat: its tabs, the lines of the open tab, and a box to type into. At first it is outside the screen,
/// above the upper edge.
///
///     m_chat = PanelChat::createView();
///     addChild(m_chat);
///     m_chat->doEnterAction();
///
/// The close button and the back key post the action CloseChat. The scene that hears it closes the chat.
class PanelChat : public LayoutView<PanelChat>,
                  public ChatInputListener,
                  public ChatChannelDisplayListener,
                  public ChatEmotionListener {
public:
    static constexpr const char* LAYOUT = "chatView";
    static const LayoutBindings<PanelChat> s_bindings;

    PanelChat();
    ~PanelChat() override;
    void doEnterAction();        ///< It slides in.
    void doExitAction();         ///< It slides out, and is kept for the next time.
    void doExitActionForGood();  ///< It slides out and is removed.

    void addNewMsgToChatView(TAVChatMsg* message);
    void refreshChatViewToPrivate();  ///< Lets the player write to the ChatMgr's private target.

    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onKeyReleased(int code) override;

    void onEmotionPressed(PanelChatInput* input) override;
    void onChannelPressed(PanelChatInput* input, int channel) override;
    void onFaceIndexPressed(int index) override;
    void onDisplayChannelPressed(PanelChatDisplayChannel* bar, int tab) override;

private:
    void slideOut(engine::IntervalAction* end);
    void doExitActionEnd();
    void closePressed();
    void refershChatMsgDisplay();

    engine::Weak<engine::ColorLayer> m_channelDisplayLayer;
    engine::Weak<engine::ColorLayer> m_channelLayer;
    engine::Weak<engine::ColorLayer> m_chatMsgDisplayLayer;
    engine::Weak<engine::ColorLayer> m_emotionLayer;
    engine::Weak<engine::ColorLayer> m_inputLayer;
    engine::Weak<engine::Button> m_closeButton;
    engine::Weak<engine::Label> m_title;

    engine::Weak<PanelChatDisplayChannel> m_tabs;
    engine::Weak<PanelChatMsgDisplay> m_messages;
    engine::Weak<PanelChatEmotion> m_faces;
    engine::Weak<PanelChatInput> m_input;
};
