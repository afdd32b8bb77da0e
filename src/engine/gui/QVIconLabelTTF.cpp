/*
 * Places an icon and a text side by side in a coloured layer. initWithString() makes the label and
 * passes the icon to setIcon(), and both end in layOut(), which works out the positions from the
 * layer's content size. Nothing else here calls layOut(), so a content size set later has no
 * effect on the children until the next icon is set.
 */
#include "engine/gui/QVIconLabelTTF.h"

#include "platform/engine/draw/Sprite.h"

using engine::Label;
using engine::Size;
using engine::Sprite;

namespace {

constexpr float kIconMargin = 10;
constexpr float kGap = 10;  // between icon and text

}  // namespace

QVIconLabelTTF::QVIconLabelTTF() {
    setAnchorIgnored(false);  // a button puts the middle of its title in its own
}

QVIconLabelTTF::~QVIconLabelTTF() = default;

bool QVIconLabelTTF::initWithString(const std::string& text, const std::string& fontName, float fontSize,
                                    engine::HAlign alignment, engine::Texture* icon,
                                    const engine::Color4& background, const engine::Point& anchor,
                                    int /*spare*/, const Size& size) {
    if (!init()) return false;
    setFill(background);
    setContentSize(size);
    setAnchor(anchor);
    m_label = Label::create(text, fontName, fontSize, {}, alignment, engine::VAlign::Centre);
    m_label->setAnchor({0, 0});
    addChild(m_label);
    setIcon(icon);
    // setIcon() returns early for a null icon, so the label still needs this call.
    layOut();
    return true;
}

void QVIconLabelTTF::setIcon(engine::Texture* icon) {
    if (!icon) return;
    // The sprite is made for the first icon and kept; later icons only change its texture.
    if (!m_icon) {
        m_icon = Sprite::create();
        m_icon->setAnchor({0, 0});
        addChild(m_icon);
    }
    m_icon->setTexture(icon);
    layOut();
}

void QVIconLabelTTF::setString(const std::string& text) {
    if (m_label) m_label->setString(text);
}

std::string QVIconLabelTTF::getString() const {
    return m_label ? m_label->getString() : std::string();
}

// In a layer of 200 x 40 with an icon of 30 x 30, the icon stands at (10, 5) and the text starts
// at 50 with a box of 150 x 40. Without an icon the text starts at 20.
void QVIconLabelTTF::layOut() {
    const Size size = contentSize();
    const Size icon = m_icon ? m_icon->contentSize() : Size();
    if (m_icon) m_icon->setPosition(kIconMargin, (size.height - icon.height) / 2);
    if (!m_label) return;
    const float textX = kIconMargin + icon.width + kGap;
    m_label->setBox(size.width - textX, size.height);
    m_label->setPosition(textX, 0);
}
