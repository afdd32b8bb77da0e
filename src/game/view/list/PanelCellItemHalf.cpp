/*
 * Fills a cell with a bag item's name, class text, icon and count, and can mark it when its kind
 * is among the forgeable items. The bindings tie layout names to the members that setPlayerItem
 * writes to. The mark starts hidden on load, and a fill that passes both guards decides it anew.
 */
#include "game/view/list/PanelCellItemHalf.h"

#include <algorithm>

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/ItemIcon.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellItemHalf> PanelCellItemHalf::s_bindings = {
    member("button", &PanelCellItemHalf::m_button),
    member("itemIcon", &PanelCellItemHalf::m_itemIcon),
    member("tips", &PanelCellItemHalf::m_tips),
    member("itemName", &PanelCellItemHalf::m_itemName),
    member("itemType", &PanelCellItemHalf::m_itemType),
    handler("onItemPressed", &PanelCellItemHalf::onItemPressed),
};

void PanelCellItemHalf::setPlayerItem(TAVPlayerItem* playerItem, bool tips) {
    if (!playerItem) return;
    const TAVItem* item = playerItem->getItem();
    // Like a null record, a missing item leaves the cell as it was, mark included.
    if (item->isMissing) return;
    setText(m_itemName, item->name);
    setText(m_itemType, TAVText::getItemClassText(item));
    // Without tips the search through the forgeable items is skipped.
    setShown(m_tips, tips && isShowTips(playerItem));
    ItemIcon::showIn(m_itemIcon, item->itemID, playerItem->itemCount);
}

bool PanelCellItemHalf::isShowTips(TAVPlayerItem* item) {
    // Compares item IDs, not pointers, so another stack of the same item counts too.
    return std::ranges::any_of(WorldMenuTipsMgr::instance()->forgeableItems,
                               [item](const TAVPlayerItem* other) { return other->itemID == item->itemID; });
}

void PanelCellItemHalf::setHighlighted(bool highlighted) {
    if (m_button) m_button->setHighlighted(highlighted);
}

void PanelCellItemHalf::onLoadCompleted() {
    setShown(m_tips, false);
}
