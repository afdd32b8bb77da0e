#include "devtools/scene/TextMenu.h"

#include "platform/engine/control/MenuItemText.h"

engine::Menu* TextMenu::create(engine::Object* target, const std::vector<Item>& items) {
    constexpr float kFontSize = 32;
    engine::MenuItemText::setDefaultFontSize(kFontSize);
    engine::Menu* menu = engine::Menu::create();
    for (const Item& item : items)
        menu->addChild(engine::MenuItemText::create(item.text, target, item.press));
    menu->alignVertically();
    return menu;
}
