/*
 * Builds a column of text entries that share one target.
 */
#include "devtools/scene/TextMenu.h"

#include "platform/engine/control/MenuItemText.h"

engine::Menu* TextMenu::create(engine::Object* target, const std::vector<Item>& items, float fontSize) {
    // The default size applies to items made after it, so it is set before the loop and put back
    // afterwards.
    engine::MenuItemText::setDefaultFontSize(fontSize);
    engine::Menu* menu = engine::Menu::create();
    for (const Item& item : items)
        menu->addChild(engine::MenuItemText::create(item.text, target, item.press));
    engine::MenuItemText::setDefaultFontSize(USUAL_SIZE);
    menu->alignVertically();
    return menu;
}
