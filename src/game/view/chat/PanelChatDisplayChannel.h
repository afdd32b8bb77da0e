#pragma once

#include <array>

#include "game/view/LayoutView.h"
#include "game/world/chat/ChatMgr.h"

class ChatChannelDisplayListener;

/// The tabs of the chat.
class PanelChatDisplayChannel : public LayoutView<PanelChatDisplayChannel> {
public:
    static constexpr const char* LAYOUT = "chatChannelDisplayView";
    static const LayoutBindings<PanelChatDisplayChannel> s_bindings;

    void setListener(ChatChannelDisplayListener* listener) { m_listener = listener; }
    /// `tab` is a ChatMgr::CHANNEL_TYPE. The player reads this channel from now on.
    void setSelectChannelIndex(int tab);

private:
    void onChannelPressed(engine::Object* sender);

    std::array<engine::Weak<engine::Button>, ChatMgr::TabCount> m_buttons;
    engine::Weak<ChatChannelDisplayListener> m_listener;
};
