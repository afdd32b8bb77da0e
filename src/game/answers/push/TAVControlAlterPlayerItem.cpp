/*
 * Changes one property of an item in the player's bag. The item is found by its slot and must also
 * have the expected ID.
 */
#include "game/answers/push/TAVControlAlterPlayerItem.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/item/TAVBag.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlAlterPlayerItem::toString() {
    return RecordText("AlterPlayerItem " + TAVControl::toString())
        .add("slotPos", slotPos)
        .add("itemID", itemID)
        .add("attribute", attribute)
        .add("value", value);
}

void TAVControlAlterPlayerItem::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    slotPos = in->readShort();
    itemID = in->readInt();
    attribute = in->readByte();
    value = in->readInt();
}

void TAVControlAlterPlayerItem::execute() {
    log("TAVControlAlterPlayerItem::execute");
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    TAVPlayerItem* item = bag ? bag->getPlayerItemBySlotPos(slotPos) : nullptr;
    // The slot may be empty or hold another item by now. The change is then dropped, so that it
    // can't hit the wrong item.
    if (item && item->itemID == itemID) item->set(attribute, value);
}
