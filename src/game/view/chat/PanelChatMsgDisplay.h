#pragma once

#include <array>
#include <deque>

#include "game/view/LayoutView.h"
#include "game/world/chat/ChatMgr.h"

namespace engine {
class ScrollView;
}
class TAVChatMsg;

/// The lines of the chat, the newest at the bottom. Each tab has a column of lines, and one column is
/// visible. A column keeps its last 50 lines, even when the ChatMgr has forgotten them. New lines are laid
/// out when their column is shown.
class PanelChatMsgDisplay : public LayoutView<PanelChatMsgDisplay> {
public:
    static constexpr const char* LAYOUT = "chatMsgDisplayView";
    static const LayoutBindings<PanelChatMsgDisplay> s_bindings;

    PanelChatMsgDisplay();
    void initAllChatMsg();                   ///< Fills all columns with the lines of the ChatMgr.
    void refreshViewByChannelType(int tab);  ///< Shows the column of this ChatMgr::CHANNEL_TYPE.
    void addNewChatMsg(TAVChatMsg* message);

    void onEnter() override;

private:
    struct Column {
        engine::Ref<engine::Layer> rows;
        std::deque<engine::Ref<TAVChatMsg>> waiting;  ///< New lines, not laid out yet.
    };
    static void addTo(Column& column, TAVChatMsg* message);
    static void appendMsgToLayer(TAVChatMsg& message, engine::Layer& rows);

    engine::Weak<engine::ScrollView> m_scrollView;
    std::array<Column, ChatMgr::TabCount> m_columns;
};
