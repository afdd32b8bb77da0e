/*
 * Shows a short list of items for a pet and posts an action when one is used. setItems has to run
 * before the layout has loaded, because names and icons are filled in only once, from
 * onLoadCompleted. Later calls of refreshView update the card and the counts. The position ties an
 * id to its icon, name and count.
 */
#include "game/view/pet/PetItemList.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "game/view/widget/Pictures.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"

void PetItemList::setItems(int action, std::vector<int32_t> itemIDs) {
    m_action = action;
    // The arrays for icons, names and counts have five elements each, so a page can pass five ids
    // at the most.
    m_itemIDs = std::move(itemIDs);
}

void PetItemList::onLoadCompleted() {
    PetCardPage::onLoadCompleted();
    initItem();
}

void PetItemList::initItem() {
    for (size_t i = 0; i < m_itemIDs.size(); ++i) {
        const TAVItem* item = CGameData::instance()->getItem(m_itemIDs[i]);
        if (item->isMissing) continue;
        setText(m_names[i], item->name);
        if (!m_icons[i]) continue;
        const engine::Size size = m_icons[i]->contentSize();
        Pictures::addImageToCenter(m_icons[i], CRes::getBagIconFile(item->bagIcon),
                                   {size.width / 2, size.height / 2});
    }
}

void PetItemList::refreshView() {
    PetCardPage::refreshView();
    refreshItemCount();
}

void PetItemList::refreshItemCount() {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return engine::log("getCustomPlayerItemData bag is null");
    for (size_t i = 0; i < m_itemIDs.size(); ++i)
        setText(m_counts[i], std::to_string(bag->getItemCountFromBag(m_itemIDs[i])));
}

void PetItemList::useItem(size_t position) {
    // The position isn't checked here, so a binding must use one for which setItems gave an id.
    const int32_t itemID = m_itemIDs[position];
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    const int16_t slot = bag ? bag->getLastSlotPosByItemID(itemID) : int16_t{-1};
    // A missing bag gives slot -1, the same as an item that isn't found, and the tap then posts
    // nothing.
    if (!m_pet || slot < 0) return;
    auto* action = new TAVAction(m_action);
    action->intParams = {m_pet->m_id, itemID, slot};
    TAVActionManager::instance()->addAction(action);
}
