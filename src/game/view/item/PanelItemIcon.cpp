/*
 * Shows an item and remembers its ID and slot. The overload for a player's item passes its numbers
 * to the other one, so the rule for an empty icon stands in one place.
 */
#include "game/view/item/PanelItemIcon.h"

#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelItemIcon> PanelItemIcon::s_bindings = {
    member("itemBG", &PanelItemIcon::m_itemBG),
    member("itemIcon", &PanelItemIcon::m_itemIcon),
    member("itemCount", &PanelItemIcon::m_itemCount),
    member("selectedSprite", &PanelItemIcon::m_selectedSprite),
};

void PanelItemIcon::setIconView(int itemId, int slotPos, int count, bool showCount) {
    // Both are stored even if the icon ends up empty, so they match the last call.
    m_itemID = itemId;
    m_slotPos = static_cast<int16_t>(slotPos);
    // Item 5 in slot 0 is shown, but item 5 in slot -1 gives an empty icon.
    if (itemId > 0 && slotPos >= 0) {
        showItem(itemId, count, showCount);
    } else {
        setHasItem(false);
    }
}

void PanelItemIcon::setIconView(const TAVPlayerItem* item, bool showCount) {
    constexpr int kNone = -1;
    if (item) {
        setIconView(item->itemID, item->slotPos, item->itemCount, showCount);
    } else {
        // -1 fails both tests above, so null empties the icon and the count of 0 stays hidden,
        // whatever showCount says.
        setIconView(kNone, kNone, 0, showCount);
    }
}

void PanelItemIcon::setSelected(bool selected) {
    setShown(m_selectedSprite, selected);
}
