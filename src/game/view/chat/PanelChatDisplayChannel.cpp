/*
 * Keeps one tab of the chat lit and reports the player's choice. s_bindings puts each button at
 * the index of its ChatMgr tab, so the place of a pressed button in m_buttons is the tab's number.
 * The number goes into the ChatMgr's displayChannel before the listener is called, so a listener
 * that reads displayChannel finds the new tab.
 */
#include "game/view/chat/PanelChatDisplayChannel.h"

#include <algorithm>

#include "game/view/chat/ChatChannelDisplayListener.h"
#include "game/view/widget/Buttons.h"
#include "platform/engine/control/Button.h"

const LayoutBindings<PanelChatDisplayChannel> PanelChatDisplayChannel::s_bindings = {
    member("but1", &PanelChatDisplayChannel::m_buttons, ChatMgr::AllTab),
    member("but2", &PanelChatDisplayChannel::m_buttons, ChatMgr::WorldTab),
    member("but3", &PanelChatDisplayChannel::m_buttons, ChatMgr::PrivateTab),
    member("but4", &PanelChatDisplayChannel::m_buttons, ChatMgr::AreaTab),
    member("but5", &PanelChatDisplayChannel::m_buttons, ChatMgr::SystemTab),
    member("btnChannelGuild", &PanelChatDisplayChannel::m_buttons, ChatMgr::GuildTab),
    member("btnChannelTeam", &PanelChatDisplayChannel::m_buttons, ChatMgr::TeamTab),
    handler("onChannelPressed", &PanelChatDisplayChannel::onChannelPressed),
};

// Doesn't call the listener; only a press does.
void PanelChatDisplayChannel::setSelectChannelIndex(int tab) {
    ChatMgr::instance()->displayChannel = tab;
    // Visits all buttons, so the tab lit before goes back to Normal. With tab 2, index 2 becomes
    // Selected.
    for (size_t i = 0; i < m_buttons.size(); ++i) {
        const bool isSelected = static_cast<int>(i) == tab;
        Buttons::setButtonState(m_buttons[i],
                                isSelected ? engine::ControlState::Selected : engine::ControlState::Normal);
    }
}

void PanelChatDisplayChannel::onChannelPressed(engine::Object* sender) {
    // Without the check of `button`, a null sender would match an empty entry.
    const auto pressed = std::ranges::find_if(
        m_buttons, [sender](const auto& button) { return button && button.get() == sender; });
    if (pressed == m_buttons.end()) return engine::log("no current channel");
    const int tab = static_cast<int>(pressed - m_buttons.begin());
    setSelectChannelIndex(tab);
    if (m_listener) m_listener->onDisplayChannelPressed(this, tab);
}
