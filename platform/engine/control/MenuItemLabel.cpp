/*
 * Makes a menu item out of a node and keeps the item's size equal to the node's, with the node in
 * the middle.
 */
#include "platform/engine/control/MenuItemLabel.h"

#include "platform/engine/text/TextHolder.h"

namespace engine {

MenuItemLabel* MenuItemLabel::create(Node* label, Object* target, Handler handler) {
    if (!label) return nullptr;
    auto* item = new MenuItemLabel(label);
    item->setHandler(target, std::move(handler));
    return autoreleased(item);
}

MenuItemLabel::MenuItemLabel(Node* label) : m_label(label) {
    setZoomOnTouch(true);
    addChild(label);
    layOut();
}

MenuItemLabel::~MenuItemLabel() = default;

void MenuItemLabel::setString(const std::string& text) {
    // The node may be of a kind without text; then the string is dropped, and `getString` returns
    // an empty one.
    if (auto* holder = dynamic_cast<TextHolder*>(m_label.get())) holder->setString(text);
    // A new text may have a new size, so the item must be measured again.
    layOut();
}

std::string MenuItemLabel::getString() const {
    const auto* holder = dynamic_cast<TextHolder*>(m_label.get());
    return holder ? holder->getString() : std::string();
}

void MenuItemLabel::setColor(const Color3& color) {
    MenuItem::setColor(color);
    // The node draws the text, so it needs the colour as well as the item.
    m_label->setColor(color);
}

void MenuItemLabel::layOut() {
    const Size size = m_label->contentSize();
    setContentSize(size);
    m_label->setPosition(size.width / 2, size.height / 2);
}

}  // namespace engine
