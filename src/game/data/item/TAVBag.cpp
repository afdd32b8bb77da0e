/*
 * Keeps worn equipment and bag contents in one array, m_itemList, with equipment slots first and
 * the bag from FIRST_BAG_SLOT to m_bagEnd. The index is the slot, and an item's slotPos must
 * always agree with it. Adding first plans the slots in calcBagSlotData and then fills them;
 * removing ends in changeItemCount, which empties a slot at zero. Wearing and taking off swap two
 * slots. Power values and icons are worked out anew from the slots at each call, so nothing has to
 * be refreshed after a change except the icon that updateIcon writes to.
 */
#include "game/data/item/TAVBag.h"

#include <algorithm>
#include <set>

#include "engine/util/QVDataBlock.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemSet.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/QVIcon.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"

namespace {

using engine::log;

// The same -1 marks equipment slots without a picture in ICON_TYPES, so updateIcon can test for
// both with this constant.
constexpr int NO_SLOT = -1;

// By item type
constexpr struct {
    int itemType;
    int16_t equipSlot;
} EQUIP_SLOTS_BY_TYPE[] = {
    {1, 0}, {2, 1},  {3, 2},  {4, 5},  {5, 6},  {6, 4},  {7, 9},   {8, 11},
    {9, 8}, {10, 7}, {11, 3}, {12, 3}, {13, 3}, {14, 3}, {15, 12}, {58, 13},
};
// Must agree with the slot of types 11 to 14 in the table above.
constexpr int16_t WEAPON_SLOT = 3;
constexpr int RING = 7;  // fits two slots
// Not in the table, which knows just one slot for each type.
constexpr int16_t SECOND_RING_SLOT = 10;
constexpr int LAST_WEAPON_TYPE = 14;

// One row for each item type that fits the weapon slot.
constexpr struct {
    int itemType;
    int weaponClass;
    int range;
} WEAPONS[] = {{11, 3, 6}, {12, 5, 7}, {13, 4, 7}, {14, 2, 6}};
constexpr int NO_WEAPON_CLASS = 1;
constexpr int NO_WEAPON_RANGE = 6;

// For each equipment slot, the slot of QVIcon that it changes
constexpr int ICON_TYPES[TAVBag::FIRST_BAG_SLOT] = {4,  5,  6,  -1, 9,  7,  8,  -1, -1, -1,
                                                    -1, -1, 13, 15, -1, -1, -1, -1, -1, -1};
constexpr int FEMALE = 1;

// What male characters show where they wear nothing
constexpr struct {
    int iconType;
    int icon;
} DEFAULT_ICONS[] = {{5, 50001}, {6, 60001}, {7, 70001}, {9, 80001}, {10, 90001}};
// Added to the male icon: 50001 becomes 55001.
constexpr int FEMALE_ICON_OFFSET = 5000;

// Doesn't log an unknown type, since searches of the bag ask about items that can't be worn;
// getEquipSlot is the variant that logs.
int16_t equipSlotOf(int itemType) {
    for (const auto& entry : EQUIP_SLOTS_BY_TYPE) {
        if (entry.itemType == itemType) return entry.equipSlot;
    }
    return NO_SLOT;
}

// Kind 0 accepts every item, and an unknown kind accepts none.
bool isTradeKind(const TAVItem& item, int kind) {
    switch (kind) {
        case 0:
            return true;
        case 1:
            return item.isMaterial();
        case 2:
            return item.isGem();
        case 3:
            return item.isChest();
        case 4:
            return item.isOther();
        default:
            return false;
    }
}

}  // namespace

TAVBag* TAVBag::instance() {
    return OwnCharacter::part<TAVBag>();
}

// Resets all members to their initial values, the bag size too, while resetStorage empties just
// the slots.
void TAVBag::clear() {
    *this = {};
}

// Moves a bag that was filled separately into the shared place, so don't rely on this object's
// contents afterwards. The test keeps the shared bag from being moved onto itself.
void TAVBag::install() {
    if (this != instance()) *instance() = std::move(*this);
}

void TAVBag::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}

void TAVBag::fromBytes(QVDataBlock& in) {
    // The list fills only the slots it names, so old items would otherwise remain in the others.
    resetStorage();
    setBagCount(in.readShort());
    ItemList items;
    in.readObjectList(items);
    for (const engine::Ref<TAVPlayerItem>& item : items) {
        // An item with an impossible slot is dropped and logged; the rest still load.
        if (isValidPos(item->slotPos)) {
            m_itemList[item->slotPos] = item;
        } else {
            log("[Error]Bag::fromBytes, invalid slotPos:%i", item->slotPos);
        }
    }
    log("Bag::fromByte: size=%u, itemCount=%lu", in.index() + in.available(), items.size());
}

std::string TAVBag::toString() {
    std::string text = engine::formatted("[TAVBag] (int)m_bagGridCount=%d\r\n", m_bagGridCount);
    for (const engine::Ref<TAVPlayerItem>& item : m_itemList) {
        if (item) text += item->toString() + "\r\n";
    }
    return text;
}

// Slots

void TAVBag::resetStorage() {
    m_itemList.fill(nullptr);
}

// A negative count leaves the old size. A count of 48 makes FIRST_BAG_SLOT + 47 the last slot; 0
// puts the end before the first slot, so loops over the bag don't run.
void TAVBag::setBagCount(int count) {
    if (count < 0) {
        log("invalid bagGridCount, bagGridCount=%d", count);
        return;
    }
    // The limit is applied before the cast, so a large count can't wrap around in int16_t.
    m_bagGridCount = static_cast<int16_t>(std::min(count, MAX_GRIDS));
    m_bagEnd = static_cast<int16_t>(m_bagGridCount + FIRST_BAG_SLOT - 1);
}

// Accepts every slot of the array, even one beyond the present bag size; isValidBagPos checks that
// size.
bool TAVBag::isValidPos(int16_t slot) {
    return slot >= 0 && slot < SLOTS;
}

bool TAVBag::isValidEquipPos(int16_t slot) {
    return slot >= 0 && slot < EQUIP_SLOTS;
}

bool TAVBag::isValidBagPos(int16_t slot) const {
    return slot >= FIRST_BAG_SLOT && slot <= m_bagEnd;
}

// Null means an empty slot or an invalid one; only the latter is logged.
TAVPlayerItem* TAVBag::getPlayerItemBySlotPos(int16_t slot) const {
    if (isValidPos(slot)) return m_itemList[slot];
    log("TAVBag::getPlayerItemBySlotPos, invalid slotPos:%i", slot);
    return nullptr;
}

TAVItem* TAVBag::getItem(int16_t slot) const {
    const TAVPlayerItem* item = getPlayerItemBySlotPos(slot);
    return item ? item->getItem() : nullptr;
}

// Uses the slot that the item itself names and replaces what is there, without merging stacks.
void TAVBag::setItem(TAVPlayerItem* item) {
    if (!item) {
        log("TAVBag::setItem, playerItem is null");
    } else if (!isValidPos(item->slotPos)) {
        log("TAVBag::setItem, invalid slotPos:%i", item->slotPos);
    } else {
        m_itemList[item->slotPos] = item;
    }
}

// Checks both slots before it touches either, so a failed call changes nothing. Either slot may be
// empty, which makes this a move.
bool TAVBag::swapItem(int16_t slot1, int16_t slot2) {
    if (!isValidPos(slot1)) {
        log("TAVBag::swapItem, invalid slot1:%i", slot1);
        return false;
    }
    if (!isValidPos(slot2)) {
        log("TAVBag::swapItem, invalid slot2:%i", slot2);
        return false;
    }
    std::swap(m_itemList[slot1], m_itemList[slot2]);
    // The items have changed places, so their own slot numbers must follow.
    for (const int16_t slot : {slot1, slot2}) {
        if (m_itemList[slot]) m_itemList[slot]->slotPos = slot;
    }
    return true;
}

int16_t TAVBag::nextFreeBagSlot() const {
    for (int16_t slot = FIRST_BAG_SLOT; slot <= m_bagEnd; ++slot) {
        if (!m_itemList[slot]) return slot;
    }
    return NO_SLOT;
}

int TAVBag::getFreePosSize() const {
    return static_cast<int>(std::ranges::count(bagSlots(), nullptr));
}

// Searching and counting

TAVPlayerItem* TAVBag::getPlayerItemByItemID(int32_t itemID) const {
    for (const auto& item : bagSlots()) {
        if (item && item->itemID == itemID) return item;
    }
    return nullptr;
}

int16_t TAVBag::getSlotPosByItemID(int32_t itemID) const {
    const TAVPlayerItem* item = getPlayerItemByItemID(itemID);
    return item ? item->slotPos : NO_SLOT;
}

// Runs through to the end, so the highest slot wins; getSlotPosByItemID returns the first.
int16_t TAVBag::getLastSlotPosByItemID(int32_t itemID) const {
    int16_t last = NO_SLOT;
    for (const auto& item : bagSlots()) {
        if (item && item->itemID == itemID) last = item->slotPos;
    }
    return last;
}

int TAVBag::getItemTotalCount(int32_t itemID) const {
    return countIn(slotsInUse(), itemID);
}

int TAVBag::getItemCountFromBag(int32_t itemID) const {
    return countIn(bagSlots(), itemID);
}

// A skill without a required item passes. Otherwise only copies in the bag count.
bool TAVBag::hasBooksFor(const TAVSkill& skill) const {
    return skill.reqItemID <= 0 || getItemCountFromBag(skill.reqItemID) >= skill.reqItemCount;
}

// Gives 0 for an empty slot or an item without a table row; no entry of the equipment table has
// that type.
int TAVBag::getPlayerItemType(const TAVPlayerItem* item) {
    const TAVItem* row = item ? item->getItem() : nullptr;
    return row ? row->type : 0;
}

bool TAVBag::matchFilter(const TAVPlayerItem* item, int /*filter*/) {
    const TAVItem* row = item ? item->getItem() : nullptr;
    return row && row->isCatchPetItem();
}

bool TAVBag::isCatchItem(int32_t itemID) {
    return itemID == 50598 || itemID == 50599;
}

// Appends to the list and leaves earlier entries in it, whereas getItemCount clears its map first.
void TAVBag::getItemList(int filter, ItemList& list) const {
    for (const auto& item : slotsInUse()) {
        if (matchFilter(item, filter)) list.push_back(item);
    }
}

void TAVBag::getItemCount(int filter, std::map<int32_t, int>& counts) const {
    counts.clear();
    ItemList items;
    getItemList(filter, items);
    for (const auto& item : items) counts[item->itemID] += item->itemCount;
}

void TAVBag::getItemListNoBindInBag(int kind, ItemList& list) const {
    for (const auto& item : bagSlots()) {
        const TAVItem* row = item ? item->getItem() : nullptr;
        if (row && !item->getBindingStatus() && isTradeKind(*row, kind)) list.push_back(item);
    }
}

void TAVBag::getItemListByTypeInBag(int itemType, ItemList& list) const {
    for (const auto& item : bagSlots()) {
        // The null test matters for type 0, which getPlayerItemType also returns for an empty
        // slot.
        if (item && getPlayerItemType(item) == itemType) list.push_back(item);
    }
}

void TAVBag::getItemListByEquipSlotInBag(int equipSlot, ItemList& list) const {
    for (const auto& item : bagSlots()) {
        if (item && equipSlotOf(getPlayerItemType(item)) == equipSlot) list.push_back(item);
    }
}

// Leaves out expiring items, which therefore don't count towards item sets either.
TAVBag::ItemList TAVBag::getEquipPlayerItemList() const {
    ItemList list;
    for (const auto& item : wornSlots()) {
        const TAVItem* row = item ? item->getItem() : nullptr;
        if (item && !(row && row->isExpiring())) list.push_back(item);
    }
    return list;
}

TAVBag::ItemList TAVBag::getEquipPlayerItemListInBag() const {
    constexpr int16_t ALWAYS_SEARCHED = 139;  // even if the bag has fewer slots
    const int16_t last = std::max(ALWAYS_SEARCHED, m_bagEnd);
    ItemList list;
    for (const auto& item : slots(FIRST_BAG_SLOT, last)) {
        const TAVItem* row = item ? item->getItem() : nullptr;
        if (row && row->enableEquip() && !row->isExpiring()) list.push_back(item);
    }
    return list;
}

// Taking out

int TAVBag::changeItemCount(int16_t slot, int change) {
    if (!isValidPos(slot)) {
        log("TAVBag::changeItemCount, invalid slotPos:%i", slot);
        return -1;
    }
    TAVPlayerItem* item = m_itemList[slot];
    if (!item) {
        log("TAVBag::changeItemCount, playerItem is null, slotPos:%i", slot);
        return -2;
    }
    // Added in 64 bits, so the sum can't overflow before it is limited. With 5 items, a change of
    // -8 gives 0.
    const int64_t count = int64_t{item->itemCount} + change;
    item->itemCount = static_cast<int16_t>(std::clamp<int64_t>(count, 0, MAX_STACK));
    // This gives up the bag's reference, so the item pointer must not be used after it.
    if (item->itemCount == 0) m_itemList[slot] = nullptr;
    return 0;
}

// Refuses a shortage with -3, because changeItemCount would just stop at zero and still report
// success.
int TAVBag::removeItemBySlotPos(int16_t slot, int count) {
    if (count < 1) return -1;
    const TAVPlayerItem* item = getPlayerItemBySlotPos(slot);
    if (!item) {
        log("TAVBag::removeItemBySlotPos, playerItem is null, itemPos:%i", slot);
        return -2;
    }
    if (item->itemCount < count) {
        log("TAVBag::removeItemBySlotPos, not enough item. itemID:%i, expected:%i, actual:%i", item->itemID,
            count, item->itemCount);
        return -3;
    }
    return changeItemCount(slot, -count);
}

// Limits removal to the present bag, so worn equipment can't be taken out this way.
int TAVBag::removeBagItemBySlotPos(int16_t slot, int count) {
    if (isValidBagPos(slot)) return removeItemBySlotPos(slot, count);
    log("TAVBag::removeBagItemBySlotPos, invalid pos:%i", slot);
    return -1;
}

// Takes from the lowest slots first: with stacks of 5 and 20, removing 8 empties the first and
// leaves 17 in the second. A count of 0 succeeds without a change.
int TAVBag::removeItemByItemID(int32_t itemID, int count) {
    if (count < 0) {
        log("TAVBag::removeItemByItemID, invalid itemCount:%i", count);
        return -1;
    }
    // Checked before anything is removed, so a shortage leaves all stacks whole.
    if (getItemCountFromBag(itemID) < count) return -2;
    int remaining = count;
    for (int16_t slot = FIRST_BAG_SLOT; slot <= m_bagEnd && remaining > 0; ++slot) {
        const TAVPlayerItem* item = m_itemList[slot];
        if (!item || item->itemID != itemID) continue;
        const int taken = std::min<int>(item->itemCount, remaining);
        if (removeBagItemBySlotPos(slot, taken) == 0) {
            remaining -= taken;
        } else {
            log("TAVBag::removeItemByItemID, failed to remove item by slotPos: itemID:%i, slotPos:%i, "
                "itemCount:%i",
                itemID, slot, taken);
        }
    }
    if (remaining == 0) return 0;
    log("TAVBag::removeItemByItemID, failed to remove item: itemID:%i, remainCount:%i, itemCount:%i", itemID,
        remaining, count);
    return -3;
}

// Putting in

std::vector<int16_t> TAVBag::nextFreeBagSlot(const TAVItem* item, int count) const {
    if (!item) {
        log("TAVBag::nextFreeBagSlot, item is null");
        return {};
    }
    if (count < 1 || count > item->maxStackCount) {
        log("TAVBag::nextFreeBagSlot, addCount is invalid:%i", count);
        return {};
    }
    std::vector<int16_t> found;
    int remaining = count;
    for (int16_t slot = FIRST_BAG_SLOT; slot <= m_bagEnd && remaining > 0; ++slot) {
        const TAVPlayerItem* there = m_itemList[slot];
        if (!there) {
            // An empty slot ends the search: the count is at most one full stack, so the rest fits
            // here.
            found.push_back(slot);
            break;
        }
        // Stacks mix only if their binding equals the one that a new item would get.
        if (item->isStackable() && there->itemID == item->itemID && there->itemCount < item->maxStackCount &&
            there->getBindingStatus() == item->isAutoBindable()) {
            found.push_back(slot);
            remaining -= item->maxStackCount - there->itemCount;
        }
    }
    return found;
}

// Puts slots with the same item before empty ones, so that stacks are topped up before a new one
// is begun. Room and binding are left for calcBagSlotData to check.
std::vector<int16_t> TAVBag::findFreeSlot(int32_t itemID) const {
    std::vector<int16_t> withItem;
    std::vector<int16_t> empty;
    for (int16_t slot = FIRST_BAG_SLOT; slot <= m_bagEnd; ++slot) {
        const TAVPlayerItem* there = m_itemList[slot];
        if (!there) {
            empty.push_back(slot);
        } else if (there->itemID == itemID) {
            withItem.push_back(slot);
        }
    }
    withItem.insert(withItem.end(), empty.begin(), empty.end());
    return withItem;
}

// Plans where an item goes, as pairs of slot and count, without changing the bag. The plan is
// empty if the item is invalid or doesn't fit completely, so nothing is ever added in part.
std::vector<std::pair<int16_t, int>> TAVBag::calcBagSlotData(const TAVPlayerItem* item) const {
    if (!item) {
        log("TAVBag::calcBagSlotData, item is null");
        return {};
    }
    const TAVItem* row = item->getItem();
    if (!row) {
        log("TAVBag::calcBagSlotData, item is null, itemID:%i", item->itemID);
        return {};
    }
    if (item->itemCount < 1 || item->itemCount > row->maxStackCount) {
        log("TAVBag::calcBagSlotData, invalid itemCount:%i", item->itemCount);
        return {};
    }
    if (!row->isStackable()) {
        const int16_t slot = nextFreeBagSlot();
        if (slot == NO_SLOT) return {};
        return {{slot, 1}};
    }

    std::vector<std::pair<int16_t, int>> placement;
    int remaining = item->itemCount;
    for (const int16_t slot : findFreeSlot(item->itemID)) {
        const TAVPlayerItem* there = m_itemList[slot];
        // An empty slot takes all that remains, since the count was checked against the stack
        // limit above.
        const int room = there ? row->maxStackCount - there->itemCount : remaining;
        if (room <= 0 || (there && there->binding != item->binding)) continue;
        const int placed = std::min(room, remaining);
        placement.emplace_back(slot, placed);
        remaining -= placed;
        if (remaining == 0) return placement;
    }
    // Slots ran out with items left over, so the partial plan is dropped.
    return {};
}

// Returns the last slot filled, -1 for null or -3 if there is no plan. With a limit of 20, adding
// 10 to a stack of 15 makes it 20 and puts 5 into an empty slot, whose number is returned.
int TAVBag::addPlayerItem(const TAVPlayerItem* item) {
    if (!item) return -1;
    const auto placement = calcBagSlotData(item);
    if (placement.empty()) return -3;
    for (const auto& [slot, count] : placement) {
        log("slotPos=%d addCount=%d", slot, count);
        engine::Ref<TAVPlayerItem>& there = m_itemList[slot];
        if (there) {
            there->itemCount = static_cast<int16_t>(there->itemCount + count);
        } else {
            // A copy, so that the caller's item keeps its own slot and count.
            there = item->clone();
            there->slotPos = slot;
            there->itemCount = static_cast<int16_t>(count);
        }
    }
    return placement.back().first;
}

// The item made here serves as a pattern: addPlayerItem copies it or adds its count to stacks.
int TAVBag::addItem(const TAVItem* item, int count) {
    return item ? addPlayerItem(engine::adopt(new TAVPlayerItem(item, count))) : -1;
}

// Wearing

int TAVBag::getEquipSlot(int itemType) {
    const int16_t slot = equipSlotOf(itemType);
    if (slot == NO_SLOT) log("TAVBag::getEquipSlot, invalid type:%i", itemType);
    return slot;
}

// Gives both slots, 9 and 10, for a ring and one slot for other types. Types above 14 get an empty
// list, even those that getEquipSlot knows.
std::vector<int16_t> TAVBag::getEquipSlotArr(int8_t itemType) {
    if (itemType < 1 || itemType > LAST_WEAPON_TYPE) {
        log("TAVBag::getEquipSlotArr, invalid type:%i", itemType);
        return {};
    }
    if (itemType == RING) return {equipSlotOf(RING), SECOND_RING_SLOT};
    return {equipSlotOf(itemType)};
}

// Returns the two slots that changed, or just NO_SLOT on failure. What was worn before lands in
// the slot that the new item came from.
std::vector<int16_t> TAVBag::equip(int16_t slot) {
    const TAVPlayerItem* item = getPlayerItemBySlotPos(slot);
    if (!item) {
        log("equip: equipItem is null");
        return {NO_SLOT};
    }
    const TAVItem* row = item->getItem();
    if (!row) {
        log("equip: item is null, equipSlot=%d", slot);
        return {NO_SLOT};
    }
    const auto equipSlot = static_cast<int16_t>(getEquipSlot(row->type));
    // A type that can't be worn has slot -1, which swapItem refuses.
    if (!swapItem(slot, equipSlot)) return {NO_SLOT};
    return {slot, equipSlot};
}

// Returns the bag slot used, -1 if the bag is full, or -2 if the equipment slot is invalid.
int16_t TAVBag::unequip(int16_t equipSlot) {
    const int16_t free = nextFreeBagSlot();
    if (free == NO_SLOT) return -1;
    return swapItem(equipSlot, free) ? free : int16_t{-2};
}

// Compares by required level within the same item type; an equal level is enough.
bool TAVBag::wearsAsGoodAs(const TAVItem& item) const {
    for (const TAVPlayerItem* worn : getEquipPlayerItemList()) {
        const TAVItem* row = worn->getItem();
        if (row->isMissing) return false;
        if (row->type == item.type && row->reqLevel >= item.reqLevel) return true;
    }
    return false;
}

// An empty weapon slot gives type 0, which matches no row and so ends in the default class.
int TAVBag::getWeaponClass() const {
    const int type = getPlayerItemType(m_itemList[WEAPON_SLOT]);
    for (const auto& weapon : WEAPONS) {
        if (weapon.itemType == type) return weapon.weaponClass;
    }
    return NO_WEAPON_CLASS;
}

int TAVBag::getWeaponRange() const {
    // Empty hands have a range of their own, while an unlisted item in the slot gives -1.
    if (!m_itemList[WEAPON_SLOT]) return NO_WEAPON_RANGE;
    const int type = getPlayerItemType(m_itemList[WEAPON_SLOT]);
    for (const auto& weapon : WEAPONS) {
        if (weapon.itemType == type) return weapon.range;
    }
    return -1;
}

// What wearing it does

int TAVBag::getEquipPowerValue(int powerType) const {
    int sum = 0;
    for (const auto& item : wornSlots()) {
        if (item) sum += item->getPowerValue(powerType);
    }
    return sum + getItemSetPowerValue(powerType);
}

// Counts pieces and not different ids, so two equal rings of a set count as two.
int TAVBag::getItemSetCount(int32_t setID) const {
    TableRows<TAVItem> members;
    CGameData::instance()->getItemListByItemSet(members, setID);
    const auto isMember = [&](const engine::Ref<TAVPlayerItem>& item) {
        return std::ranges::any_of(members,
                                   [&](const auto& member) { return member->itemID == item->itemID; });
    };
    return static_cast<int>(std::ranges::count_if(getEquipPlayerItemList(), isMember));
}

int TAVBag::getItemSetPowerValue(int32_t setID, int count, int powerType) const {
    TableRows<TAVItemSet> bonuses;
    CGameData::instance()->getItemSetListByItemSet(bonuses, setID);
    int sum = 0;
    for (const auto& bonus : bonuses) {
        // Lower steps stay in force: with 4 pieces worn, bonuses for 2 and for 4 pieces both add
        // up, and one for 6 doesn't.
        if (bonus->power == powerType && bonus->count <= count) sum += bonus->powerValue;
    }
    return sum;
}

int TAVBag::getItemSetPowerValue(int powerType) const {
    // A std::set, so that several pieces of one set don't add its bonuses several times.
    std::set<int32_t> sets;
    for (const auto& item : wornSlots()) {
        const TAVItem* row = item ? item->getItem() : nullptr;
        if (row && row->itemSet > 0) sets.insert(row->itemSet);
    }
    int sum = 0;
    for (const int32_t set : sets) sum += getItemSetPowerValue(set, getItemSetCount(set), powerType);
    return sum;
}

int TAVBag::getIconType(int equipSlot) {
    return equipSlot >= 0 && equipSlot < FIRST_BAG_SLOT ? ICON_TYPES[equipSlot] : NO_SLOT;
}

// Types without a default get 0, which also removes the picture of an item taken off.
void TAVBag::setDefaultIcon(QVIcon& icon, int iconType) {
    int value = 0;
    for (const auto& entry : DEFAULT_ICONS) {
        if (entry.iconType != iconType) continue;
        value = entry.icon + (icon.get(QVIcon::Sex) == FEMALE ? FEMALE_ICON_OFFSET : 0);
    }
    icon.set(iconType, value);
}

// Needs the sex to be set in the icon beforehand, because both the item pictures and the defaults
// depend on it. Slots without a picture are skipped.
void TAVBag::updateIcon(QVIcon& icon) const {
    log("TAVBag::updateIcon, before update: %s", icon.toString().c_str());
    for (int16_t slot = 0; slot < FIRST_BAG_SLOT; ++slot) {
        const int iconType = getIconType(slot);
        if (iconType == NO_SLOT) continue;
        if (const TAVItem* row = getItem(slot)) {
            icon.set(iconType, row->getIcon(icon.get(QVIcon::Sex)));
        } else {
            setDefaultIcon(icon, iconType);
        }
    }
    log("updateIcon: icon=%s", icon.toString().c_str());
}

// Sums stack sizes and not slots: stacks of 20 and 5 give 25.
int TAVBag::countIn(Slots slots, int32_t itemID) {
    int count = 0;
    for (const auto& item : slots) {
        if (item && item->itemID == itemID) count += item->itemCount;
    }
    return count;
}
