/*
 * Makes menu items from plain text in a font size that they share; an item reads the size once,
 * when it is created, so later changes leave it alone.
 */
#include "platform/engine/control/MenuItemText.h"

#include "platform/engine/text/Label.h"

namespace engine {

namespace {
float g_fontSize = 32;
}  // namespace

void MenuItemText::setDefaultFontSize(float size) {
    g_fontSize = size;
}

MenuItemText* MenuItemText::create(const std::string& text, Object* target, Handler handler) {
    auto* item = new MenuItemText(Label::create(text, kGameFont, g_fontSize));
    item->setHandler(target, std::move(handler));
    return autoreleased(item);
}

}  // namespace engine
