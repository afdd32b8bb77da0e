/*
 * Decides when a menu item can be pressed and passes the press to its handler.
 */
#include "platform/engine/control/MenuItem.h"

#include "platform/engine/control/Menu.h"

namespace engine {

MenuItem::MenuItem() {
    setAnchor({0.5f, 0.5f});
}

void MenuItem::setHandler(Object* target, Handler handler) {
    m_handler = {};
    if (target) m_handler = {target, std::move(handler)};
}

// The item needs a handler. Its parent's touch setting counts only if that parent is a `Menu`.
bool MenuItem::canAnswer() const {
    const auto* menu = dynamic_cast<Menu*>(parent());
    return m_handler && (!menu || menu->isTouchEnabled());
}

void MenuItem::pressFired() {
    m_handler(this);
}

}  // namespace engine
