#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"
#include "game/view/item/ItemIconPressedListener.h"

/// An item as an icon of 64 x 64 points, for the owner to do with it what it likes:
///
///     ItemIcon* icon = ItemIcon::createView();
///     icon->setIconView(item->itemID, item->itemCount, true);
///     icon->userObject = item;
///     icon->listener = this;
class ItemIcon : public LayoutView<ItemIcon, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "itemIcon";
    static const LayoutBindings<ItemIcon> s_bindings;

    /// Alone there, with its count when there are several. The new icon; null when its layout is missing.
    static ItemIcon* showIn(engine::Node* place, int itemId, int count = 1);

    void setIconView(int itemId, int count, bool showCount);  ///< 0 is no item.
    void setItemCountVisible(bool visible);
    void setSelectVisible(bool visible);

    engine::Weak<ItemIconPressedListener> listener;
    engine::Weak<engine::Object> userObject;  ///< What the icon stands for, for the listener.

private:
    void onItemPressed();

    engine::Weak<engine::Sprite> m_selectedSprite;
};
