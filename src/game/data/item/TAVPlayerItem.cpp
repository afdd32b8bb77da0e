/*
 * Keeps one owned item as a few numbers and looks up everything else in the game tables by itemID.
 * The numbers arrive from a server record, from test data or from single property changes through
 * set(). Questions about binding, stacking and bonuses then combine them with the item's table
 * row, and with the rows of its gems. Nothing from the tables is cached here, so a changed itemID
 * or gem takes effect at the next call.
 */
#include "game/data/item/TAVPlayerItem.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"
#include "game/data/TAVCommon.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"

// Without an item the slot and count are still set, while itemID and expireTime stay 0.
TAVPlayerItem::TAVPlayerItem(const TAVItem* item, int count, int slot)
    : slotPos(static_cast<int16_t>(slot)), itemCount(static_cast<int16_t>(count)) {
    if (!item) return;
    itemID = item->itemID;
    // A row without a positive date leaves expireTime at 0, which means never.
    if (item->expireDate > 0) expireTime = item->expireDate;
}

engine::Ref<TAVPlayerItem> TAVPlayerItem::clone() const {
    return engine::adopt(new TAVPlayerItem(*this));
}

void TAVPlayerItem::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}

// Reads from a block that the caller may go on using, so an item can stand inside a larger record.
// The order of the reads is the wire layout.
void TAVPlayerItem::fromBytes(QVDataBlock& in) {
    slotPos = in.readShort();
    itemID = in.readInt();
    itemCount = in.readShort();
    binding = in.readBool();
    expireTime = in.readLong();
    improveLevel = in.readSignedByte();
    // The record carries all six ids, even for empty sockets, so GEM_SLOTS is part of the layout.
    for (int32_t& gem : m_gemIDs) gem = in.readInt();
}

// A missing key takes the default given here, such as item 50030 in slot 20. Gems are not read and
// keep their ids.
void TAVPlayerItem::fromHashData(const std::map<std::string, std::string>& values) {
    slotPos = static_cast<int16_t>(QVStringUtil::getHashInt(values, "slot", 20));
    itemID = QVStringUtil::getHashInt(values, "id", 50030);
    itemCount = static_cast<int8_t>(QVStringUtil::getHashInt(values, "count", 1));
    binding = QVStringUtil::getHashInt(values, "bind") == 1;
    expireTime = QVStringUtil::getHashLong(values, "expire");
    improveLevel = static_cast<int8_t>(QVStringUtil::getHashInt(values, "improve"));
}

std::string TAVPlayerItem::toString() {
    return "[TAVPlayerItem]" + std::string(RecordText()
                                               .add("itemID", itemID)
                                               .add("(int)slotPos", slotPos)
                                               .add("(int)itemCount", itemCount)
                                               .add("expireTime", expireTime)
                                               .add("(int)improveLevel", improveLevel));
}

TAVItem* TAVPlayerItem::getItemByID(int32_t id) {
    return CGameData::instance()->getItem(id);
}

// Without a table row the answer is false, even if the binding flag is set.
bool TAVPlayerItem::getBindingStatus() const {
    const TAVItem* item = getItem();
    return item && (binding || item->isAutoBindable());
}

bool TAVPlayerItem::isStackable() const {
    const TAVItem* item = getItem();
    return item && item->isStackable();
}

bool TAVPlayerItem::isEquipped() const {
    return TAVBag::isValidEquipPos(slotPos);
}

void TAVPlayerItem::set(int attribute, int value) {
    constexpr int FIRST_GEM = 3;
    if (attribute == 1) {
        binding = value > 0;
    } else if (attribute == 2) {
        improveLevel = TAVCommon::int2byte(value);
    } else {
        // Attribute 3 becomes socket 0 and 8 becomes socket 5. Other numbers fall outside the
        // sockets, as 9 gives 6, and setGem ignores them.
        setGem(attribute - FIRST_GEM, value);
    }
}

int32_t TAVPlayerItem::getGemID(int socket) const {
    return isSocket(socket) ? m_gemIDs[socket] : 0;
}

TAVItem* TAVPlayerItem::getGemObj(int socket) const {
    const int32_t id = getGemID(socket);
    // Empty sockets hold 0 or -1, so only positive ids are looked up.
    return id > 0 ? getItemByID(id) : nullptr;
}

void TAVPlayerItem::setGem(int socket, int32_t id) {
    if (isSocket(socket)) m_gemIDs[socket] = id;
}

void TAVPlayerItem::getGemPowerInfo(int socket, int& first, int& second) const {
    const TAVItem* gem = getGemObj(socket);
    if (!gem) {
        first = second = 0;
        return;
    }
    if (gem->value1 > 0) first = gem->value1;
    if (gem->value3 > 0) second = gem->value3;
}

int TAVPlayerItem::getGemPowerValue(int powerType) const {
    int sum = 0;
    for (int socket = 0; socket < GEM_SLOTS; ++socket) {
        if (const TAVItem* gem = getGemObj(socket)) sum += gem->getItemBuffValue(powerType);
    }
    return sum;
}

int TAVPlayerItem::getPowerValue(int powerType) const {
    const TAVItem* item = getItem();
    if (!item) {
        engine::log("getPowerValue: item is null, itemID=%d,  slotPos=%d", itemID, slotPos);
        return 0;
    }
    // The three parts simply add up: 100 of its own, 30 from improvement and two gems of 15 make
    // 160.
    return item->getItemBuffValue(powerType) + item->getImprovedPowerValue(improveLevel, powerType) +
           getGemPowerValue(powerType);
}

bool TAVPlayerItem::sortPlayerItemByItemID(const TAVPlayerItem* a, const TAVPlayerItem* b) {
    return a && b && a->itemID > b->itemID;
}

bool TAVPlayerItem::sortPlayerItemByItemReqLevelLowToHigh(const TAVPlayerItem* a, const TAVPlayerItem* b) {
    const TAVItem* itemA = a ? a->getItem() : nullptr;
    const TAVItem* itemB = b ? b->getItem() : nullptr;
    // A missing row makes the comparison false in both directions.
    return itemA && itemB && itemA->reqLevel < itemB->reqLevel;
}

bool TAVPlayerItem::sortPlayerItemByItemReqLevelHighToLow(const TAVPlayerItem* a, const TAVPlayerItem* b) {
    // Swapping the arguments reverses the order and keeps the comparison strict; negating the
    // result would make equal levels compare true.
    return sortPlayerItemByItemReqLevelLowToHigh(b, a);
}
