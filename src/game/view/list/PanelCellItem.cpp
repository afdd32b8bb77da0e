/*
 * Fills one row of an item list, either with a bag item or with the entry that takes a gem out.
 * `setPlayerItem` tells them apart by the item id, switches the parts of the layout to match, and
 * leaves the texts and pictures to one of two helpers.
 */
#include "game/view/list/PanelCellItem.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"
#include "game/data/tables/TAVText.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellItem> PanelCellItem::s_bindings = {
    member("background", &PanelCellItem::m_stateControl), member("ItemLayer", &PanelCellItem::m_itemLayer),
    member("itemBg", &PanelCellItem::m_itemBg),           member("itemIcon", &PanelCellItem::m_itemIcon),
    member("itemName", &PanelCellItem::m_itemName),       member("itemInfo", &PanelCellItem::m_itemInfo),
    member("itemCount", &PanelCellItem::m_itemCount),     member("cancelText", &PanelCellItem::m_cancelText),
};

// The item must not be null. `PanelCellPlayerItemTable` ensures this by ending its list at the
// first null.
void PanelCellItem::setPlayerItem(TAVPlayerItem* item) {
    const bool isItem = item->itemID != TAKE_GEM_OUT;
    setShown(m_itemLayer, isItem);
    setShown(m_itemCount, isItem);
    setShown(m_cancelText, !isItem);
    if (isItem) {
        // Only real items come here, as TAKE_GEM_OUT is a marker and not an id to look up in the
        // item table.
        showItem(item);
    } else {
        showTakingGemOut();
    }
}

void PanelCellItem::setHighlighted(bool highlighted) {
    if (m_stateControl) m_stateControl->setHighlighted(highlighted);
}

void PanelCellItem::showTakingGemOut() {
    constexpr int kEmptySocket = 0;
    Texts::setLabelTTFStroke(m_cancelText, CStyle::INK, CStyle::OUTLINE_WIDTH);
    setText(m_cancelText, "卸下宝石");
    setPicture(m_itemIcon, CRes::getSkillIconFile(kEmptySocket));
}

void PanelCellItem::showItem(const TAVPlayerItem* playerItem) {
    const TAVItem* item = playerItem->getItem();
    // Leaves the row's texts and pictures as they were.
    if (item->isMissing) return engine::log("fillTableViewCell: itemData m is NULL");
    setText(m_itemName, item->name);
    // Equipment shows its class here, other items their description.
    setText(m_itemInfo, item->enableEquip() ? TAVText::getItemClassText(item) : item->info);
    setPicture(m_itemBg, CRes::getItemFrameFile(item->quality));
    setPicture(m_itemIcon, CRes::getBagIconFile(item->bagIcon));
    setText(m_itemCount, std::to_string(playerItem->itemCount));
}
