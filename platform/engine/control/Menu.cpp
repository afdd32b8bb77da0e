/*
 * Centres the menu and stacks its items in a column around its position.
 */
#include "platform/engine/control/Menu.h"

namespace engine {

Menu* Menu::create() {
    return createWithInit<Menu>();
}

Menu::Menu() {
    setPosition(contentSize().width / 2, contentSize().height / 2);
    setTouchEnabled(true);
}

void Menu::alignVertically(float gap) {
    // Starts at -gap because n items have n - 1 gaps. Heights 40 and 20 with gap 5 make 65, which
    // puts the items at 12.5 and -22.5.
    float height = -gap;
    for (Node* item : children()) height += item->boundingBox().size.height + gap;
    float top = height / 2;
    for (Node* item : children()) {
        const float itemHeight = item->boundingBox().size.height;
        item->setPosition(0, top - itemHeight / 2);
        top -= itemHeight + gap;
    }
}

}  // namespace engine
