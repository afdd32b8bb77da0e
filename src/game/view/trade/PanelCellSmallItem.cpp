/*
 * Fills a low row from a bag item. The name and class text come from the item behind it, the icon
 * from its itemID and itemCount.
 */
#include "game/view/trade/PanelCellSmallItem.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/ItemIcon.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellSmallItem> PanelCellSmallItem::s_bindings = {
    member("itemBg", &PanelCellSmallItem::m_itemBg),
    member("itemIcon", &PanelCellSmallItem::m_itemIcon),
    member("itemName", &PanelCellSmallItem::m_itemName),
    member("itemType", &PanelCellSmallItem::m_itemType),
};

void PanelCellSmallItem::setCellSmallItem(const TAVPlayerItem* item) {
    // A null item leaves the texts and icon of the row as they were.
    if (!item) return;
    setText(m_itemName, item->getItem()->name);
    setText(m_itemType, TAVText::getItemClassText(item->getItem()));
    ItemIcon::showIn(m_itemIcon, item->itemID, item->itemCount);
}
