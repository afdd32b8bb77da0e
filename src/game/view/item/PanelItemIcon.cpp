#include "game/view/item/PanelItemIcon.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelItemIcon> PanelItemIcon::s_bindings = {
    member("itemBG", &PanelItemIcon::m_itemBG),
    member("itemIcon", &PanelItemIcon::m_itemIcon),
    member("itemCount", &PanelItemIcon::m_itemCount),
    member("selectedSprite", &PanelItemIcon::m_selectedSprite),
};

void PanelItemIcon::setIconView(int itemId, int slotPos, int count, bool showCount) {
    m_itemID = itemId;
    m_slotPos = static_cast<int16_t>(slotPos);
    if (itemId > 0 && slotPos >= 0) {
        showItem(itemId, count, showCount);
    } else {
        setHasItem(false);
    }
}

void PanelItemIcon::setSelected(bool selected) {
    setShown(m_selectedSprite, selected);
}
