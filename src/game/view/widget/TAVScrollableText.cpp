/*
 * Keeps one label inside a scroll view and lays it out again whenever the text, font size or
 * window changes. Each new layout also scrolls back to the top. Colour and alignment skip this
 * step, so they leave the scroll position alone.
 */
#include "game/view/widget/TAVScrollableText.h"

#include <algorithm>

#include "game/data/style/CStyle.h"

using engine::Label;
using engine::ScrollView;
using engine::Size;

TAVScrollableText* TAVScrollableText::create() {
    return engine::createWithInit<TAVScrollableText>();
}

bool TAVScrollableText::init() {
    constexpr int kLargest = 3;
    const CStyle* style = CStyle::instance();
    m_label = Label::create("Label", style->fontName, style->fontSizes[kLargest]);
    m_label->setAnchor({});
    addChild(m_label);
    setDirection(engine::ScrollDirection::Vertical);
    updateTextPosition();
    return ScrollView::init();
}

void TAVScrollableText::setString(const char* text) {
    m_label->setString(text);
    updateTextPosition();
}

void TAVScrollableText::setFontSize(float size) {
    m_label->setFontSize(size);
    updateTextPosition();
}

void TAVScrollableText::setFontColor(const engine::Color3& color) {
    m_label->setColor(color);
}

void TAVScrollableText::setHorizontalAlignment(engine::HAlign alignment) {
    m_label->setAlign(alignment, engine::VAlign::Top);
}

void TAVScrollableText::setContentSize(const Size& size) {
    setViewSize(size);
    updateTextPosition();
}

// With a window 100 high, a text of 250 gives a content height of 250 and an offset of -150, which
// shows the upper end. A text of 40 gets a content height of 100 and stands at y = 60, so it still
// begins at the top.
void TAVScrollableText::updateTextPosition() {
    const Size view = viewSize();
    // The width must be set before the height is read, as it decides where the lines break.
    m_label->setBox(view.width, 0);
    const float height = std::max(view.height, m_label->contentSize().height);
    // The class name is needed: the override in this class would take the size for the window's
    // and call this method again without end.
    ScrollView::setContentSize({view.width, height});
    m_label->setPosition(0, height - m_label->contentSize().height);
    setContentOffset({0, view.height - height});
}
