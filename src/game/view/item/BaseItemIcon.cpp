/*
 * Fills the three parts that item icons share: the frame, the picture and the count. showItem
 * first shows all three, then looks up the item's files and hides the picture if its file is
 * missing, and the count if the caller doesn't want it.
 */
#include "game/view/item/BaseItemIcon.h"

#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::Files;

void BaseItemIcon::setHasItem(bool hasItem) {
    setShown(m_itemBG, hasItem);
    setShown(m_itemIcon, hasItem);
    setShown(m_itemCount, hasItem);
}

void BaseItemIcon::setIconGray(bool gray) {
    setPale(m_itemIcon, gray);
}

void BaseItemIcon::reShowItemCount(int count) {
    // Brings the count back even if showItem has hidden it.
    setShown(m_itemCount, true);
    setText(m_itemCount, std::to_string(count));
}

void BaseItemIcon::showItem(int itemId, int count, bool showCount) {
    setHasItem(true);
    // The ID must be in the game's data, since the item is read straight away.
    const TAVItem* item = CGameData::instance()->getItem(itemId);
    const std::string frame = CRes::getItemFrameFile(item->quality);
    if (!Files::exists(frame)) return;
    setPicture(m_itemBG, frame);

    const std::string icon = CRes::getBagIconFile(item->bagIcon);
    // Hiding the picture when its file is missing keeps the previous item's picture from standing
    // in for this one.
    setShown(m_itemIcon, Files::exists(icon));
    if (Files::exists(icon)) setPicture(m_itemIcon, icon);

    setShown(m_itemCount, showCount);
    setText(m_itemCount, std::to_string(count));
}
