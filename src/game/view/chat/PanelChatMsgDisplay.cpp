/*
 * Sorts messages into the columns of the tabs and makes their rows as late as possible. A message
 * first waits in each column it belongs to; refreshViewByChannelType turns the waiting ones into
 * rows and puts that column into the scroll view. For the tab in the ChatMgr's displayChannel,
 * addNewChatMsg does this at once and scrolls to the end.
 */
#include "game/view/chat/PanelChatMsgDisplay.h"

#include <cmath>

#include "game/view/chat/ChatMsgView.h"
#include "platform/engine/control/ScrollView.h"

using engine::Layer;

namespace {

constexpr float kWidth = 480;
constexpr int kMostRows = 50;

}  // namespace

const LayoutBindings<PanelChatMsgDisplay> PanelChatMsgDisplay::s_bindings = {
    member("chatMsgScrollView", &PanelChatMsgDisplay::m_scrollView),
};

// Each column gets its layer here, because the other methods use `rows` without a check. The Ref
// keeps a column's rows while another column is in the scroll view.
PanelChatMsgDisplay::PanelChatMsgDisplay() {
    for (Column& column : m_columns) {
        column.rows = Layer::create();
        column.rows->setContentSize({kWidth, 0});
    }
}

void PanelChatMsgDisplay::onEnter() {
    LayoutView::onEnter();
    if (m_scrollView) m_scrollView->setRestsAtBottom(true);
}

void PanelChatMsgDisplay::initAllChatMsg() {
    for (int tab = 0; tab < ChatMgr::TabCount; ++tab) {
        Column& column = m_columns[static_cast<size_t>(tab)];
        const std::vector<TAVChatMsg*> messages = ChatMgr::instance()->getChannelMsg(tab);
        // A tab without messages in the ChatMgr keeps its old lines. Otherwise rows and waiting
        // lines are cleared first, or the same lines would appear twice.
        if (messages.empty()) continue;
        column.rows->removeAllChildren();
        column.rows->setContentSize({kWidth, 0});
        column.waiting.clear();
        for (TAVChatMsg* message : messages) addTo(column, message);
    }
}

void PanelChatMsgDisplay::refreshViewByChannelType(int tab) {
    if (!m_scrollView || tab < 0 || tab >= ChatMgr::TabCount) return;
    Column& column = m_columns[static_cast<size_t>(tab)];
    for (TAVChatMsg* message : column.waiting) appendMsgToLayer(*message, *column.rows);
    column.waiting.clear();
    m_scrollView->setContainer(column.rows);
}

void PanelChatMsgDisplay::addNewChatMsg(TAVChatMsg* message) {
    if (!message) return;
    for (int tab = 0; tab < ChatMgr::TabCount; ++tab) {
        if (!ChatMgr::isDisplayMsg(tab, message->type, message->senderID)) continue;
        addTo(m_columns[static_cast<size_t>(tab)], message);
        // The loop goes on because one message can belong to several tabs.
        if (tab != ChatMgr::instance()->displayChannel || !m_scrollView) continue;
        refreshViewByChannelType(tab);
        m_scrollView->setContentOffset(m_scrollView->maxOffset());  // where the newest line is
    }
}

void PanelChatMsgDisplay::addTo(Column& column, TAVChatMsg* message) {
    column.waiting.emplace_back(message);
    // If 60 messages arrive while the column is hidden, the first 10 are dropped and never get a
    // row.
    if (column.waiting.size() > kMostRows) column.waiting.pop_front();
}

// The new row goes in at the bottom and pushes the older ones up. With rows of 20 and 30 and a new
// one of 25.7, both move up by 25 and the column grows from 50 to 75.
void PanelChatMsgDisplay::appendMsgToLayer(TAVChatMsg& message, Layer& rows) {
    ChatMsgView* row = ChatMsgView::create(message);
    const float rise = std::trunc(row->contentSize().height);  // whole points keep the texts sharp
    for (engine::Node* older : rows.children()) older->setY(older->y() + rise);
    rows.addChild(row);
    float height = rows.contentSize().height + rise;
    // Rows are added in order of age, so child 0 is the oldest and the topmost. Its height is cut
    // to whole points just as when it was added, so the sum stays right, and it is read before the
    // row is removed.
    if (rows.children().count() > kMostRows) {
        engine::Node* oldest = rows.children().at(0);
        height -= std::trunc(oldest->contentSize().height);
        oldest->removeFromParent();
    }
    rows.setContentSize({kWidth, height});
}
