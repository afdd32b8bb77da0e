/*
 * Fills a view with one item: equipment gets its improvement and power lines, other items their
 * description.
 */
#include "game/view/trade/TradedItemInfo.h"

#include "game/data/item/ItemInfoText.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/item/LabelColourHelper.h"
#include "platform/engine/text/Label.h"

void TradedItemInfo::showItem(const TAVItem& item, int count, int improvement) {
    ItemIcon::showIn(m_iconLayer, item.itemID, count);
    setText(m_nameLabel, item.name);
    LabelColourHelper::setItemNameColor(&item, m_nameLabel);
    setText(m_levelLabel, engine::formatted("LV%d", item.reqLevel));
    setText(m_itemType, TAVText::getItemClassText(&item));

    // Both parts are set on each call, since one view can show a sword after a potion. Just the
    // visible part gets new text. With improvement 3 and a highest level of 10, the label reads
    // 强化LV:3/10.
    setShown(m_equipinfoLayer, item.enableEquip());
    setShown(m_itemInfo, !item.enableEquip());
    if (item.enableEquip()) {
        setText(m_intensifyAttr, engine::formatted("强化LV:%d/%d", improvement, item.getMaxImprovedLV()));
        setText(m_attrInfo, ItemInfoText::getPowerText(item));
    } else {
        setText(m_itemInfo, item.info);
    }
}
