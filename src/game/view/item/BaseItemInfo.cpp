/*
 * Fills the head of an item card. showHead needs an item; it writes the texts and leaves the frame
 * and the picture to refreshIcon, which can also be called alone.
 */
#include "game/view/item/BaseItemInfo.h"

#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/LabelColourHelper.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

void BaseItemInfo::refreshIcon(const TAVItem* item) {
    // Without an item, quality 0 and icon 0 choose the files, so the old pictures are replaced.
    setPicture(m_itemBg, CRes::getItemFrameFile(item ? item->quality : 0));
    setPicture(m_itemIcon, CRes::getBagIconFile(item ? item->bagIcon : 0));
}

void BaseItemInfo::showHead(const TAVItem* item, bool isTradable) {
    setText(m_itemName, item->name);
    LabelColourHelper::setItemNameColor(item, m_itemName);
    setText(m_itemReq, std::to_string(item->reqLevel));
    setText(m_itemType, TAVText::getItemClassText(item));
    setText(m_itemBind, isTradable ? "（可交易）" : "（不可交易）");
    refreshIcon(item);
}
