#pragma once

#include <array>

#include "game/view/LayoutView.h"

class ChatEmotionListener;

/// All faces that the player can put into a line. The view hides when he picks one, or touches anything else.
class PanelChatEmotion : public LayoutView<PanelChatEmotion> {
public:
    static constexpr const char* LAYOUT = "chatEmotionView";
    static const LayoutBindings<PanelChatEmotion> s_bindings;
    static constexpr size_t COUNT = 56;

    PanelChatEmotion();
    void setListener(ChatEmotionListener* listener) { m_listener = listener; }
    bool onTouchBegan(engine::Touch* touch) override;

private:
    void onEmotionPressed(engine::Object* sender);

    std::array<engine::Weak<engine::Button>, COUNT> m_icons;
    engine::Weak<ChatEmotionListener> m_listener;
};
