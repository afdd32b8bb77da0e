#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"
#include "game/view/item/ItemIconPressedListener.h"

/// An item as an icon of 64 x 64 points. The listener decides what a tap does:
///
///     ItemIcon* icon = ItemIcon::createView();
///     icon->setIconView(item->itemID, item->itemCount, true);
///     icon->userObject = item;
///     icon->listener = this;
class ItemIcon : public LayoutView<ItemIcon, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "itemIcon";
    static const LayoutBindings<ItemIcon> s_bindings;

    /// Replaces everything in `place` with a new icon, and returns the icon. The count is visible when it is
    /// above 1. Null without a place, or when the icon's layout is missing.
    static ItemIcon* showIn(engine::Node* place, int itemId, int count = 1);

    void setIconView(int itemId, int count, bool showCount);  ///< Item 0 makes the icon empty.
    void setItemCountVisible(bool visible);
    void setSelectVisible(bool visible);

    engine::Weak<ItemIconPressedListener> listener;
    engine::Weak<engine::Object> userObject;  ///< The icon passes this object to the listener.

private:
    void onItemPressed();

    engine::Weak<engine::Sprite> m_selectedSprite;
};
