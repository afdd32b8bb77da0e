/*
 * Shows one of two pictures, both children of the item, depending on whether the finger is on it.
 */
#include "platform/engine/control/MenuItemImage.h"

#include "platform/engine/draw/Sprite.h"

namespace engine {

MenuItemImage* MenuItemImage::create(const std::string& normal, const std::string& selected, Object* target,
                                     Handler handler) {
    Sprite* picture = Sprite::create(normal);
    if (!picture) return nullptr;
    auto* item = new MenuItemImage(picture, Sprite::create(selected));
    item->setHandler(target, std::move(handler));
    return autoreleased(item);
}

MenuItemImage::MenuItemImage(Sprite* normal, Sprite* selected) : m_normal(normal), m_selected(selected) {
    // The normal picture alone sets the item's size; the other is placed at the same middle,
    // whatever its own size.
    const Size size = normal->contentSize();
    setContentSize(size);
    for (Sprite* picture : {normal, selected}) {
        if (!picture) continue;
        picture->setPosition(size.width / 2, size.height / 2);
        addChild(picture);
    }
    // Hides the selected picture from the start; otherwise both would show until the first touch.
    underFingerChanged();
}

MenuItemImage::~MenuItemImage() = default;

void MenuItemImage::underFingerChanged() {
    // Without a second picture the normal one must stay visible.
    if (!m_selected) return;
    m_normal->setVisible(!isUnderFinger());
    m_selected->setVisible(isUnderFinger());
}

}  // namespace engine
