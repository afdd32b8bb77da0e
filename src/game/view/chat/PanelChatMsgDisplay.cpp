#include "game/view/chat/PanelChatMsgDisplay.h"

#include <algorithm>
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

PanelChatMsgDisplay::PanelChatMsgDisplay() {
    for (engine::Ref<Layer>& column : m_columns) {
        column = Layer::create();
        column->setContentSize({kWidth, 0});
    }
}

void PanelChatMsgDisplay::onEnter() {
    LayoutView::onEnter();
    if (m_scrollView) m_scrollView->setRestsAtBottom(true);
}

void PanelChatMsgDisplay::initAllChatMsg() {
    for (size_t tab = 0; tab < m_columns.size(); ++tab) {
        const std::vector<TAVChatMsg*> messages = ChatMgr::instance()->getChannelMsg(static_cast<int>(tab));
        if (messages.empty()) continue;
        Layer& column = *m_columns[tab];
        column.removeAllChildren();
        column.setContentSize({kWidth, 0});
        const size_t first = messages.size() - std::min<size_t>(messages.size(), kMostRows);
        for (size_t i = first; i < messages.size(); ++i) appendMsgToLayer(*messages[i], column);
    }
}

void PanelChatMsgDisplay::refreshViewByChannelType(int tab) {
    if (m_scrollView && tab >= 0 && tab < ChatMgr::TabCount)
        m_scrollView->setContainer(m_columns[static_cast<size_t>(tab)]);
}

void PanelChatMsgDisplay::addNewChatMsg(TAVChatMsg* message) {
    if (!message) return;
    for (int tab = 0; tab < ChatMgr::TabCount; ++tab) {
        if (!ChatMgr::isDisplayMsg(tab, message->type, message->senderID)) continue;
        appendMsgToLayer(*message, *m_columns[static_cast<size_t>(tab)]);
        if (tab != ChatMgr::instance()->displayChannel || !m_scrollView) continue;
        refreshViewByChannelType(tab);
        m_scrollView->setContentOffset(m_scrollView->maxOffset());  // where the newest line is
    }
}

void PanelChatMsgDisplay::appendMsgToLayer(TAVChatMsg& message, Layer& column) {
    ChatMsgView* row = ChatMsgView::create(message);
    const float rise = std::trunc(row->contentSize().height);  // whole points keep the texts sharp
    for (engine::Node* older : column.children()) older->setY(older->y() + rise);
    column.addChild(row);
    float height = column.contentSize().height + rise;
    if (column.children().count() > kMostRows) {
        engine::Node* oldest = column.children().at(0);
        height -= std::trunc(oldest->contentSize().height);
        oldest->removeFromParent();
    }
    column.setContentSize({kWidth, height});
}
