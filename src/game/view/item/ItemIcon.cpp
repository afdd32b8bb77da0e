/*
 * Connects the icon with its layout and turns a tap into a call to the listener. showIn does the
 * usual steps at once: it makes an icon, fills it and puts it in the given place.
 */
#include "game/view/item/ItemIcon.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<ItemIcon> ItemIcon::s_bindings = {
    member("itemBG", &ItemIcon::m_itemBG),
    member("itemIcon", &ItemIcon::m_itemIcon),
    member("itemCount", &ItemIcon::m_itemCount),
    member("selectedSprite", &ItemIcon::m_selectedSprite),
    handler("onItemPressed", &ItemIcon::onItemPressed),
};

ItemIcon* ItemIcon::showIn(engine::Node* place, int itemId, int count) {
    ItemIcon* icon = place ? createView() : nullptr;
    if (!icon) return nullptr;
    icon->setIconView(itemId, count, count > 1);
    // The old children go only when the new icon exists, so a failed createView leaves the place
    // as it was.
    place->removeAllChildren();
    place->addChild(icon);
    return icon;
}

void ItemIcon::setIconView(int itemId, int count, bool showCount) {
    // Negative IDs empty the icon too.
    if (itemId > 0) {
        showItem(itemId, count, showCount);
    } else {
        setHasItem(false);
    }
}

void ItemIcon::setItemCountVisible(bool visible) {
    setShown(m_itemCount, visible);
}

void ItemIcon::setSelectVisible(bool visible) {
    setShown(m_selectedSprite, visible);
}

void ItemIcon::onItemPressed() {
    // Without a listener, a tap does nothing.
    if (listener) listener->onItemIconPressed(this, userObject);
}
