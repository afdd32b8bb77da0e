#pragma once

#include <array>
#include <cstdint>
#include <map>
#include <span>
#include <string>
#include <utility>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;
class QVIcon;
class TAVSkill;

/// The items that a player owns, in 260 slots. Slots 0 to 19 hold what he wears. The bag itself goes from
/// slot 20 to `getBagEnd()`.
///
/// The server owns the real bag; this one follows its replies. Views, battle and pushes share `instance()`,
/// on the main thread. A player record may be read on any thread, so it reads its items into a bag of its
/// own. `install()` then makes them the content of the shared bag.
///
/// Functions that take a list append to it, in the order of the slots.
class TAVBag final : public TAVIData {
public:
    static constexpr int SLOTS = 260;
    static constexpr int EQUIP_SLOTS = 16;  ///< Slots in which something can be worn.
    static constexpr int FIRST_BAG_SLOT = 20;
    static constexpr int MAX_GRIDS = 240;
    static constexpr int MAX_STACK = 99;

    using ItemList = std::vector<engine::Ref<TAVPlayerItem>>;

    TAVBag() = default;  ///< 30 open grids, all empty.
    TAVBag(TAVBag&&) = default;
    TAVBag& operator=(TAVBag&&) = default;

    static TAVBag* instance();
    /// Makes this the content of the shared bag, on the main thread. The items move there, so this bag is
    /// empty afterwards.
    void install();
    void clear();  ///< Makes it like a new one.

    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    void fromBytes(QVDataBlock& in);
    std::string toString() override;

    // Slots
    void resetStorage();          ///< Takes every item out.
    void setBagCount(int count);  ///< Open grids, at most 240. Items beyond them stay, out of reach.
    int16_t getBagGridCount() const { return m_bagGridCount; }
    int16_t getBagEnd() const { return m_bagEnd; }  ///< The last slot of the bag.
    int getSlotCount() const { return m_bagEnd - (FIRST_BAG_SLOT - 1); }
    int getTotalSlotCount() const { return 120; }
    static bool isValidPos(int16_t slot);
    static bool isValidEquipPos(int16_t slot);
    bool isValidBagPos(int16_t slot) const;
    TAVPlayerItem* getPlayerItemBySlotPos(int16_t slot) const;
    TAVItem* getItem(int16_t slot) const;  ///< The table row of the item there.
    void setItem(TAVPlayerItem* item);     ///< Into its `slotPos`. Replaces the item there.
    bool swapItem(int16_t slot1, int16_t slot2);
    int16_t nextFreeBagSlot() const;  ///< -1 when the bag is full.
    int getFreePosSize() const;

    // Searching and counting
    TAVPlayerItem* getPlayerItemByItemID(int32_t itemID) const;  ///< The first in the bag.
    int16_t getSlotPosByItemID(int32_t itemID) const;            ///< The slot of that one, or -1.
    int16_t getLastSlotPosByItemID(int32_t itemID) const;        ///< The slot of the last one, or -1.
    int getItemTotalCount(int32_t itemID) const;                 ///< Worn ones too.
    int getItemCountFromBag(int32_t itemID) const;
    bool hasBooksFor(const TAVSkill& skill) const;            ///< Enough to learn its next level.
    static int getPlayerItemType(const TAVPlayerItem* item);  ///< 0 without an item.
    /// Whether an item can be used in battle. The filter is 0 for the battle's item menu and 1 for its catch
    /// menu; both show the same items.
    static bool matchFilter(const TAVPlayerItem* item, int filter);
    static bool isCatchItem(int32_t itemID);
    void getItemList(int filter, ItemList& list) const;
    /// By item id. Clears the map first.
    void getItemCount(int filter, std::map<int32_t, int>& counts) const;
    /// What can be traded: all (0), materials (1), gems (2), chests (3) or the rest (4).
    void getItemListNoBindInBag(int kind, ItemList& list) const;
    void getItemListByTypeInBag(int itemType, ItemList& list) const;
    void getItemListByEquipSlotInBag(int equipSlot, ItemList& list) const;
    ItemList getEquipPlayerItemList() const;  ///< The worn items that never expire.
    ItemList getEquipPlayerItemListInBag() const;

    // Taking out. 0 when it worked, negative when nothing or not all was there
    int changeItemCount(int16_t slot, int change);  ///< Adding stops at 99.
    int removeItemBySlotPos(int16_t slot, int count);
    int removeBagItemBySlotPos(int16_t slot, int count);
    int removeItemByItemID(int32_t itemID, int count);

    // Putting in
    /// The slots into which these items would go. They needn't have room for all.
    std::vector<int16_t> nextFreeBagSlot(const TAVItem* item, int count) const;
    std::vector<int16_t> findFreeSlot(int32_t itemID) const;  ///< Slots with that item, then the empty ones.
    /// The slots into which the pieces go, each with its number of pieces. Empty when they don't all fit.
    std::vector<std::pair<int16_t, int>> calcBagSlotData(const TAVPlayerItem* item) const;
    /// Puts copies into the bag, on stacks of the same item where possible. Returns the last slot that it
    /// used, or a negative number when they don't all fit.
    int addPlayerItem(const TAVPlayerItem* item);
    int addItem(const TAVItem* item, int count);

    // Wearing
    static int getEquipSlot(int itemType);                         ///< -1 for what can't be worn.
    static std::vector<int16_t> getEquipSlotArr(int8_t itemType);  ///< All slots that it may go to.
    std::vector<int16_t> equip(int16_t slot);                      ///< The two slots that changed, or -1.
    int16_t unequip(int16_t equipSlot);  ///< The slot it went to; negative when the bag is full.
    /// He wears an item of the same type that needs the same level or a higher one.
    bool wearsAsGoodAs(const TAVItem& item) const;
    int getWeaponClass() const;
    int getWeaponRange() const;

    // What the worn items do
    int getEquipPowerValue(int powerType) const;  ///< Items, improvements, gems and sets.
    int getItemSetCount(int32_t setID) const;
    int getItemSetPowerValue(int32_t setID, int count, int powerType) const;
    int getItemSetPowerValue(int powerType) const;
    static int getIconType(int equipSlot);  ///< The slot of QVIcon that it changes, or -1.
    static void setDefaultIcon(QVIcon& icon, int iconType);
    void updateIcon(QVIcon& icon) const;

    // Questions that have the same answer for every bag
    int getAtkType() const { return 23; }
    bool checkReqWeapon(int /*type*/) const { return true; }
    int getWeaponValue(int /*type*/) const { return 0; }
    int getItemValue(int /*slot*/, int /*attribute*/) const { return 0; }
    int getItemValue(int /*firstSlot*/, int /*lastSlot*/, int /*attribute*/) const { return 0; }
    int getRepairCost(int /*slot*/) const { return 0; }
    int getAllEquipedRepairCost() const { return 0; }

private:
    using Slots = std::span<const engine::Ref<TAVPlayerItem>>;
    Slots slots(int first, int last) const { return Slots(m_itemList).subspan(first, last + 1 - first); }
    Slots wornSlots() const { return slots(0, EQUIP_SLOTS - 1); }
    Slots bagSlots() const { return slots(FIRST_BAG_SLOT, m_bagEnd); }
    Slots slotsInUse() const { return slots(0, m_bagEnd); }
    static int countIn(Slots slots, int32_t itemID);

    static constexpr int16_t FIRST_GRIDS = 30;

    int16_t m_bagEnd = FIRST_GRIDS + FIRST_BAG_SLOT - 1;
    std::array<engine::Ref<TAVPlayerItem>, SLOTS> m_itemList;
    int16_t m_bagGridCount = FIRST_GRIDS;
};
