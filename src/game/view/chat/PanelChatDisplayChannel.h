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
    void setSelectChannelIndex(int tab);  ///< A ChatMgr::CHANNEL_TYPE, which becomes the one that is read.

private:
    void onChannelPressed(engine::Object* sender);

    std::array<engine::Weak<engine::Button>, ChatMgr::TabCount> m_buttons;
    engine::Weak<ChatChannelDisplayListener> m_listener;
};
