/*
 * Carries out one of three changes to the player's bag: a new count, a swap of two slots, or a
 * whole item put in. The op read first decides which fields follow in the data and which branch
 * execute() takes. Afterwards the open player windows redraw their bag, and new counts or items
 * may light up a menu.
 */
#include "game/answers/push/TAVControlBag.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// Some items light up a menu.
void checkItemProperty(const TAVItem* row) {
    // Null when the item has no row in the tables; there is nothing to check then.
    if (!row) return;
    if (row->isMaterial()) WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Forge);
    if (row->itemID == TAVGameCfg::ITEM_GOOD_LUCK_CHARM)
        WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Blessing);
}

}  // namespace

std::string TAVControlBag::toString() {
    return RecordText("Bag " + TAVControl::toString())
        .add("op", op)
        .add("slotPos1", slotPos1)
        .add("slotPos2", slotPos2)
        .add("itemCount", itemCount)
        .add("itemID", itemID);
}

void TAVControlBag::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    // Each op has its own layout, so a field read in the wrong branch would shift those after it.
    // Fields of the other ops keep their values, and an unknown op reads nothing more.
    switch (op) {
        case Change:
            slotPos1 = in->readShort();
            // Takes two bytes in the data although the field holds one; reading a single byte here
            // would spoil itemID.
            itemCount = static_cast<int8_t>(in->readShort());
            itemID = in->readInt();
            break;
        case Swap:
            slotPos1 = in->readShort();
            slotPos2 = in->readShort();
            break;
        case Set:
            playerItem = in->readObject<TAVPlayerItem>();
            break;
        default:
            break;
    }
}

void TAVControlBag::execute() {
    log("TAVControlBag::execute op = %d", op);
    TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) {
        log("TAVControlBag, bag is null!");
        return;
    }
    switch (op) {
        case Change:
            changeCount(*bag);
            break;
        case Swap:
            bag->swapItem(slotPos1, slotPos2);
            break;
        case Set:
            if (!playerItem) break;
            bag->setItem(playerItem);
            checkItemProperty(playerItem->getItem());
            break;
        default:
            log("CHandlerBag, unknown op:%d", op);
            break;
    }
    for (auto* window : openViews<TAVPlayerView>()) window->refreshBagView();
}

// Adds itemCount to the pieces in slotPos1, so -2 takes two away. The slot must hold the item that
// the message names; otherwise the bag stays as it is and the mismatch is logged.
void TAVControlBag::changeCount(TAVBag& bag) {
    const TAVPlayerItem* item = bag.getPlayerItemBySlotPos(slotPos1);
    if (!item) {
        log("CHandlerBag ControlBag.OP_CHANGE, pItem is null, slot= %d", slotPos1);
    } else if (item->itemID != itemID) {
        log("CHandlerBag ControlBag.OP_ADD, pItem not match, slot= %d", slotPos1);
    } else {
        const TAVItem* row = item->getItem();  // `item` is gone after its last piece
        bag.changeItemCount(slotPos1, itemCount);
        checkItemProperty(row);
    }
}

// Fills the same fields as parseDataBlock(), but from text. A missing key counts as 0, and
// playerItem isn't touched: with op 3 on a fresh control, execute() stops at its null check and
// puts nothing in.
void TAVControlBag::setWithMap(const std::map<std::string, std::string>& data, TAVPlayerItem*) {
    const auto number = [&](const char* key) {
        const auto found = data.find(key);
        return found == data.end() ? 0 : QVStringUtil::intValue(found->second.c_str());
    };
    type = 102;
    op = static_cast<uint8_t>(number("op"));
    slotPos1 = static_cast<int16_t>(number("slotPos1"));
    slotPos2 = static_cast<int16_t>(number("slotPos2"));
    itemCount = static_cast<int8_t>(number("itemCount"));
    itemID = number("itemID");
}
