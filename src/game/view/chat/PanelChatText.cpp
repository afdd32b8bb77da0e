/*
 * Shows the newest chat line with the one before it above. Each addChatView builds a new layer,
 * moves the previous label into it and gives the layer to m_chatTextLayer. m_latest links the
 * calls: it is the label that becomes the upper one next time. A tap adds the OpenChat action and
 * turns the button off, and it stays off until setChatBtnEnable(true).
 */
#include "game/view/chat/PanelChatText.h"

#include <algorithm>
#include <cmath>

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/chat/SimpleChatMsgView.h"
#include "game/world/chat/ChatMgr.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"

using engine::Layer;

namespace {

// The line ends at the y it has now, so its final place must be set before this call.
void slideUp(engine::Node* line, float height) {
    constexpr float kSeconds = 0.2f;
    line->setY(line->y() - height);
    line->runAction(engine::MoveBy::create(kSeconds, {0, height}));
}

/// Shows only the first row of the text, which says who speaks.
QVRichTextLabelTTF* createLine(const std::string& text) {
    constexpr engine::Size kSize{400, 50};
    constexpr float kFontSize = 18;
    QVRichTextLabelTTF* line = QVRichTextLabelTTF::create();
    line->setDimension(kSize);
    line->setMostLines(1);
    line->setDefaultFontSize(kFontSize);
    line->initWithRichText(text, QVRichTextLabelTTF::DEFAULT_COLOR);
    return line;
}

}  // namespace

const LayoutBindings<PanelChatText> PanelChatText::s_bindings = {
    member("chatTextLayer", &PanelChatText::m_chatTextLayer),
    member("btnCharText", &PanelChatText::m_chatButton),
    member("iconChat", &PanelChatText::m_icon),
    handler("onChatTextPressed", &PanelChatText::onChatTextPressed),
};

void PanelChatText::onLoadCompleted() {
    const auto& messages = ChatMgr::instance()->msgList;
    // The older message goes first, so that the second call moves it up. Of five messages, index 3
    // is added and then index 4. A single message is added only once, by the next line.
    if (messages.size() > 1) addChatView(messages[messages.size() - 2]);
    if (!messages.empty()) addChatView(messages.back());
}

void PanelChatText::refershChatTextView() {
    const auto& messages = ChatMgr::instance()->msgList;
    if (!messages.empty()) addChatView(messages.back(), SLIDES_IN);
}

void PanelChatText::addChatView(TAVChatMsg* message, bool slidesIn) {
    const std::string text = ChatText::rawTextToDisplayText(message, false, true);
    // A message without text to display leaves the present lines as they are.
    if (text.empty() || !m_chatTextLayer) return;
    // A strong reference, taken before m_latest is replaced. Between removeFromParent and addChild
    // no layer owns the label, and a weak reference wouldn't keep it alive.
    const engine::Ref<QVRichTextLabelTTF> previous = m_latest.get();
    m_latest = createLine(text);
    const float height = std::trunc(m_latest->contentSize().height);
    const float heightOfBoth = height + (previous ? previous->contentSize().height : 0);

    Layer* lines = Layer::create();
    // Centres the pair. In a view 60 high with two lines of 22, the new line gets y 8 and the
    // older one 30. Lines too high for the view start at 0.
    float y = std::max(0.f, std::trunc((m_chatTextLayer->viewSize().height - heightOfBoth) / 2));
    for (QVRichTextLabelTTF* line : {m_latest.get(), previous.get()}) {
        if (!line) continue;
        line->removeFromParent();  // from the old layer
        lines->addChild(line);
        line->setY(y);
        // Both lines slide by the height of the new one. In the same example the older line starts
        // at 8, where a newest line lies, and rises to 30.
        if (slidesIn) slideUp(line, height);
        y += height;
    }
    m_chatTextLayer->setContainer(lines);
}

// Slides by a fixed 20 points, not by the height of the line, and leaves m_latest alone.
void PanelChatText::appendNewChat(TAVChatMsg& message, bool slidesIn) {
    constexpr float kHeight = 20;
    if (!m_chatTextLayer) return;
    Layer* lines = Layer::create();
    SimpleChatMsgView* line = SimpleChatMsgView::create(message);
    lines->addChild(line);
    if (slidesIn) slideUp(line, kHeight);
    m_chatTextLayer->setContainer(lines);
}

void PanelChatText::setChatBtnEnable(bool isEnabled) {
    if (m_chatButton) m_chatButton->setEnabled(isEnabled);
}

void PanelChatText::onChatTextPressed() {
    TAVActionManager::instance()->addAction(TAVActionType::OpenChat);
    setChatBtnEnable(false);
}
