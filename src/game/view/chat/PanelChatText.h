#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Control;
class ScrollView;
}  // namespace engine
class QVRichTextLabelTTF;
class TAVChatMsg;

/// Shows the beginnings of the last two chat lines, over the map and over fights. A tap opens the chat.
class PanelChatText : public LayoutView<PanelChatText> {
public:
    static constexpr const char* LAYOUT = "chatTextView";
    static const LayoutBindings<PanelChatText> s_bindings;
    static constexpr bool SLIDES_IN = true;

    void refershChatTextView();  ///< The newest line slides in from below.
    void addChatView(TAVChatMsg* message, bool slidesIn = !SLIDES_IN);
    void appendNewChat(TAVChatMsg& message, bool slidesIn = !SLIDES_IN);  ///< Replaces both lines.
    /// The button that opens the chat is off while the chat is open.
    void setChatBtnEnable(bool isEnabled);

    void onLoadCompleted() override;

private:
    void onChatTextPressed();

    engine::Weak<engine::ScrollView> m_chatTextLayer;
    engine::Weak<engine::Control> m_chatButton;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<QVRichTextLabelTTF> m_latest;
};
