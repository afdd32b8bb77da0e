#pragma once

#include <array>
#include <deque>

#include "game/view/LayoutView.h"
#include "game/world/chat/ChatMgr.h"

namespace engine {
class ScrollView;
}
class TAVChatMsg;

/// The lines of the chat, the newest at the bottom: a column for each tab, of which one shows. A column keeps
/// its lines until enough newer ones have come, whatever the ChatMgr has forgotten by then. They are laid out
/// when it shows.
class PanelChatMsgDisplay : public LayoutView<PanelChatMsgDisplay> {
public:
    static constexpr const char* LAYOUT = "chatMsgDisplayView";
    static const LayoutBindings<PanelChatMsgDisplay> s_bindings;

    PanelChatMsgDisplay();
    void initAllChatMsg();                   ///< Fills all columns with what the ChatMgr has.
    void refreshViewByChannelType(int tab);  ///< Shows the column of this ChatMgr::CHANNEL_TYPE.
    void addNewChatMsg(TAVChatMsg* message);

    void onEnter() override;

private:
    struct Column {
        engine::Ref<engine::Layer> rows;
        std::deque<engine::Ref<TAVChatMsg>> waiting;  ///< Newer than the rows.
    };
    static void addTo(Column& column, TAVChatMsg* message);
    static void appendMsgToLayer(TAVChatMsg& message, engine::Layer& rows);

    engine::Weak<engine::ScrollView> m_scrollView;
    std::array<Column, ChatMgr::TabCount> m_columns;
};
