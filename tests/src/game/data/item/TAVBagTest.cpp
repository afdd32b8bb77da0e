/*
 * Exercises a bag that keeps worn and carried items in one range of slots: reading it from bytes,
 * moving it into the shared instance, stacking, wearing, set bonuses, the character's look and the
 * lists for other screens. Slots below 20 are for what is worn, and the open grids follow from 20
 * on, so most checks depend on how many grids are open. The fixture fills the item tables first,
 * since the bag looks up stack sizes, types and sets there. Results are slots or 0 on success and
 * negative numbers on failure.
 */
#include "game/data/item/TAVBag.h"

#include <gmock/gmock.h>

#include "engine/util/QVDataUtil.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/QVIcon.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/CountedStatements.h"
#include "tests/support/GameTables.h"

using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

constexpr int kPotion = 9001;  // type 52
constexpr int kHat = 9002;
constexpr int kRing = 9003;
constexpr int kSword = 9004;
constexpr int kFestiveHat = 9005;  // for a day only
constexpr int kGem = 9006;
constexpr int kHatSlot = 0;
constexpr int kRingSlot = 9;
constexpr int kSwordSlot = 3;

// Gives a test its own tables and its own bag. The helpers place items directly with setItem or go
// through addPlayerItem, which picks the slot itself.
class TAVBagTest : public testing::Test {
protected:
    // Runs once before the first fixture is built, so the watching starts before any of its tables
    // are filled.
    static void SetUpTestSuite() { CountedStatements::watch(); }

    void put(int itemID, int count, int slot) { put(bag, itemID, count, slot); }
    // Takes the bag as an argument so that the shared instance can be filled too; the stack limit
    // isn't looked at here, so a test must pass a count that makes sense.
    static void put(TAVBag& bag, int itemID, int count, int slot) {
        const auto item = engine::adopt(new TAVPlayerItem);
        item->itemID = itemID;
        item->itemCount = static_cast<int16_t>(count);
        item->slotPos = static_cast<int16_t>(slot);
        bag.setItem(item);
    }
    // An empty slot counts as 0, so a removed stack and a missing one look the same here.
    int countAt(int slot) const {
        const TAVPlayerItem* item = bag.getPlayerItemBySlotPos(static_cast<int16_t>(slot));
        return item ? item->itemCount : 0;
    }
    // Hands back what addPlayerItem returns: the slot that was filled, or a negative number when
    // nothing was added.
    int add(int itemID, int count) {
        const auto item = engine::adopt(new TAVPlayerItem);
        item->itemID = itemID;
        item->itemCount = static_cast<int16_t>(count);
        return bag.addPlayerItem(item);
    }

    // Declared before the bag, so the tables exist when the bag is built and outlast it. Hat, ring
    // and festive hat share set 907, which gives 40 of power 1 for two pieces and 100 for three.
    const GameTables tables{
        "INSERT INTO tbl_item(id, name, type, maxStackCount, maleIcon, femaleIcon, value1, value2, itemSet,"
        " expireMinutes) VALUES"
        " (9001, 'potion', 52, 99, 0, 0, 0, 0, 0, 0),"
        " (9002, 'hat', 1, 1, 401, 402, 1, 10, 907, 0),"
        " (9003, 'ring', 7, 1, 0, 0, 1, 5, 907, 0),"
        " (9004, 'sword', 12, 1, 0, 0, 1, 100, 0, 0),"
        " (9005, 'festive hat', 1, 1, 403, 404, 1, 20, 907, 1440),"
        " (9006, 'gem', 53, 99, 0, 0, 1, 3, 0, 0);"
        "INSERT INTO tbl_item_set VALUES (907, 2, 1, 40), (907, 3, 1, 100);"};
    TAVBag bag;
};

/// The bytes of one item, behind their length.
std::vector<uint8_t> itemBytes(int16_t slot, int32_t id, int16_t count, int32_t firstGem = -1) {
    // 46 bytes are the length field of 4 and the 42 it announces: 18 for the fields up to the
    // improvement level and 6 * 4 for the gems. A new field must change both numbers.
    std::vector<uint8_t> bytes(46);
    uint8_t* out = QVDataUtil::writeInt(42, bytes.data());
    out = QVDataUtil::writeShort(slot, out);
    out = QVDataUtil::writeInt(id, out);
    out = QVDataUtil::writeShort(count, out);
    out = QVDataUtil::writeByte(1, out);  // bound
    out = QVDataUtil::writeInt(0, out);
    out = QVDataUtil::writeInt(5000, out);  // expiry
    out = QVDataUtil::writeByte(2, out);    // improvement level
    for (int socket = 0; socket < 6; ++socket) out = QVDataUtil::writeInt(socket == 0 ? firstGem : 0, out);
    return bytes;
}

// The header is two shorts, the open grids and then the number of items; the inner writeShort runs
// first and returns where the second goes.
std::vector<uint8_t> bagBytes(int16_t grids, const std::vector<std::vector<uint8_t>>& items) {
    std::vector<uint8_t> bytes(4);
    QVDataUtil::writeShort(static_cast<int16_t>(items.size()), QVDataUtil::writeShort(grids, bytes.data()));
    for (const auto& item : items) bytes.insert(bytes.end(), item.begin(), item.end());
    return bytes;
}

}  // namespace

TEST_F(TAVBagTest, ReadsWhatTheServerSendsAndDropsWhatHasNoPlace) {
    put(kPotion, 1, 30);
    const auto bytes =
        bagBytes(40, {itemBytes(25, kHat, 1, kGem), itemBytes(260, kHat, 1), itemBytes(-1, kHat, 1)});
    // Has to exist before fromBytes runs, or the messages checked below are missed.
    const engine::LogCapture log;
    bag.fromBytes(bytes.data(), static_cast<uint32_t>(bytes.size()));
    EXPECT_EQ(bag.getSlotCount(), 40);
    // Of three items sent just the one in slot 25 is kept, so 40 - 1 grids are free; the potion in
    // slot 30 would have made it 38.
    EXPECT_EQ(bag.getFreePosSize(), 39) << "what was there before is gone";
    EXPECT_TRUE(log.has("[Error]Bag::fromBytes, invalid slotPos:260"));
    EXPECT_TRUE(log.has("[Error]Bag::fromBytes, invalid slotPos:-1"));
    // The count in the message is the one sent, including the two items that are dropped.
    EXPECT_TRUE(log.has("itemCount=3"));

    const TAVPlayerItem* hat = bag.getPlayerItemBySlotPos(25);
    ASSERT_NE(hat, nullptr);
    EXPECT_EQ(hat->expireTime, 5000);
    EXPECT_EQ(hat->improveLevel, 2);
    EXPECT_TRUE(hat->binding);
    EXPECT_EQ(hat->getGemObj(0)->name, "gem");
    EXPECT_EQ(hat->getPowerValue(1), 13) << "the hat's 10 and the gem's 3";
}

TEST_F(TAVBagTest, InstallsWhatWasReadElsewhere) {
    TAVBag* shared = TAVBag::instance();
    put(*shared, kPotion, 5, 20);
    put(kHat, 1, 21);
    bag.setBagCount(50);
    bag.install();
    EXPECT_EQ(shared, TAVBag::instance()) << "whoever holds it sees the new items";
    EXPECT_EQ(shared->getSlotCount(), 50);
    // Installing replaces the contents rather than merging them: the old potion is gone and the
    // hat has moved over, leaving this bag without it.
    EXPECT_EQ(shared->getPlayerItemBySlotPos(20), nullptr);
    EXPECT_NE(shared->getPlayerItemBySlotPos(21), nullptr);
    EXPECT_EQ(bag.getPlayerItemBySlotPos(21), nullptr);
    // Installing the shared bag into itself must not empty it.
    shared->install();
    EXPECT_NE(shared->getPlayerItemBySlotPos(21), nullptr);
    // The shared bag outlives the test, so its items must not stay behind for the next one.
    shared->resetStorage();
}

TEST_F(TAVBagTest, EndsWithItsLastOpenGrid) {
    // The end is 19 + open grids: 30 grids end at 49, and none at all end at 19, just before the
    // first grid. 300 is cut to 240, and -1 gives 240 as well.
    struct {
        int count;
        int slots;
        int end;
    } const cases[] = {{300, 240, 259}, {-1, 240, 259}, {30, 30, 49}, {0, 0, 19}};
    for (const auto& c : cases) {
        bag.setBagCount(c.count);
        EXPECT_EQ(bag.getSlotCount(), c.slots) << c.count;
        EXPECT_EQ(bag.getBagEnd(), c.end) << c.count;
    }
    // Relies on the last case above having left the bag with no grids.
    EXPECT_EQ(bag.nextFreeBagSlot(), -1);

    bag.setBagCount(30);
    // Fills 20 to 48, so 49, the last open grid, is the one left.
    for (int slot = 20; slot < 49; ++slot) put(kHat, 1, slot);
    EXPECT_EQ(bag.nextFreeBagSlot(), 49);
    put(kPotion, 3, 49);
    put(kPotion, 4, 50);  // out of reach
    EXPECT_EQ(bag.nextFreeBagSlot(), -1);
    EXPECT_EQ(bag.getItemCountFromBag(kPotion), 3);
    std::map<int32_t, int> counts;
    // The 29 hats don't appear in the counts, and the 4 potions in slot 50 aren't added to the 3.
    bag.getItemCount(0, counts);
    EXPECT_THAT(counts, ElementsAre(Pair(kPotion, 3)));
}

TEST_F(TAVBagTest, ChangesStacks) {
    put(kPotion, 95, 25);
    // 95 + 10 would be 105; the stack stops at 99 and the call still reports success.
    EXPECT_EQ(bag.changeItemCount(25, 10), 0);
    EXPECT_EQ(countAt(25), 99);
    // Taking more than the stack holds is refused and leaves it at 99, so the next line can take
    // exactly that and empty the slot.
    EXPECT_EQ(bag.removeItemBySlotPos(25, 100), -3);
    EXPECT_EQ(bag.changeItemCount(25, -99), 0);
    EXPECT_EQ(bag.getPlayerItemBySlotPos(25), nullptr);
    // -2 tells of an empty slot, -1 of a slot that isn't valid for the call.
    EXPECT_EQ(bag.changeItemCount(25, 1), -2);
    EXPECT_EQ(bag.changeItemCount(-1, 1), -1);
    EXPECT_EQ(bag.removeBagItemBySlotPos(3, 1), -1) << "what is worn is not in the bag";

    put(kPotion, 99, 21);
    put(kPotion, 60, 30);
    // 99 + 60 = 159 is one too few, so nothing is taken. The 150 then use up slot 21 and take 51
    // from slot 30, leaving 9.
    EXPECT_EQ(bag.removeItemByItemID(kPotion, 160), -2);
    EXPECT_EQ(bag.removeItemByItemID(kPotion, 150), 0);
    EXPECT_EQ(countAt(21), 0);
    EXPECT_EQ(countAt(30), 9);
}

TEST_F(TAVBagTest, FillsStacksBeforeEmptySlots) {
    put(kPotion, 80, 22);
    // 19 potions top up slot 22 and the other 41 open slot 20, whose number is returned.
    EXPECT_EQ(add(kPotion, 60), 20);
    EXPECT_EQ(countAt(22), 99);
    EXPECT_EQ(countAt(20), 41);

    bag.getPlayerItemBySlotPos(20)->binding = true;
    EXPECT_EQ(add(kPotion, 1), 21) << "never onto a bound stack";

    bag.setBagCount(3);
    // With grids 20 to 22, the bound stack takes nothing, slot 22 is full and slot 21 has room for
    // 98. What doesn't fit as a whole is refused, so slot 21 keeps its 1.
    EXPECT_EQ(add(kPotion, 99), -3) << "98 would fit";
    EXPECT_EQ(countAt(21), 1);
    EXPECT_EQ(add(kPotion, 100), -3);
    EXPECT_EQ(bag.addPlayerItem(nullptr), -1);
    EXPECT_THAT(bag.nextFreeBagSlot(bag.getItem(22), 150), IsEmpty());
}

TEST_F(TAVBagTest, PutsOnAndTakesOff) {
    put(kRing, 1, 20);
    put(kSword, 1, 21);
    put(kPotion, 1, 22);
    // On success equip names the two slots that changed, first the one in the bag, then the worn
    // one; a lone -1 means nothing was put on.
    EXPECT_THAT(bag.equip(20), ElementsAre(20, kRingSlot));
    EXPECT_THAT(bag.equip(21), ElementsAre(21, kSwordSlot));
    EXPECT_THAT(bag.equip(22), ElementsAre(-1)) << "a potion isn't worn";
    EXPECT_THAT(bag.equip(23), ElementsAre(-1));
    EXPECT_THAT(TAVBag::getEquipSlotArr(7), ElementsAre(kRingSlot, 10));
    EXPECT_EQ(bag.getPlayerItemBySlotPos(kRingSlot)->slotPos, kRingSlot);
    EXPECT_EQ(bag.getWeaponClass(), 5);
    EXPECT_EQ(bag.getWeaponRange(), 7);

    // The sword goes to the first free grid, 20, which the ring left when it was put on.
    EXPECT_EQ(bag.unequip(kSwordSlot), 20);
    EXPECT_EQ(bag.getWeaponRange(), 6);
    // Grids 20 to 22 now hold the sword and two potions, so the ring has nowhere to go.
    bag.setBagCount(3);
    put(kPotion, 1, 21);
    EXPECT_EQ(bag.unequip(kRingSlot), -1) << "the bag is full";
}

TEST_F(TAVBagTest, AddsWhatSetsGive) {
    put(kHat, 1, kHatSlot);
    EXPECT_EQ(bag.getEquipPowerValue(1), 10);
    put(kRing, 1, kRingSlot);
    EXPECT_EQ(bag.getEquipPowerValue(1), 10 + 5 + 40) << "two of the set";
    // Asking again must not run another statement, so the set's rows have to be remembered from
    // the call before.
    const int statements = CountedStatements::count();
    EXPECT_EQ(bag.getEquipPowerValue(1), 55);
    EXPECT_EQ(CountedStatements::count(), statements);

    // Takes the hat's place. It names set 907 too, but it expires, so the ring is alone in the set
    // and the 40 are lost.
    put(kFestiveHat, 1, kHatSlot);
    EXPECT_EQ(bag.getEquipPowerValue(1), 20 + 5) << "what doesn't last counts for no set";
}

TEST_F(TAVBagTest, DressesTheCharacter) {
    constexpr int kHatIcon = 4;
    constexpr int kTrousersIcon = 7;
    QVIcon icon;
    icon.set(10, 123);
    put(kHat, 1, kHatSlot);
    bag.updateIcon(icon);
    EXPECT_EQ(icon.get(kHatIcon), 401);
    EXPECT_EQ(icon.get(kTrousersIcon), 70001);
    EXPECT_EQ(icon.get(10), 123) << "nothing worn shows there";

    // updateIcon reads the sex from the icon itself, so it must be set before the call; it decides
    // between an item's two icons and between the looks for missing trousers.
    icon.set(QVIcon::Sex, 1);
    bag.updateIcon(icon);
    EXPECT_EQ(icon.get(kHatIcon), 402);
    EXPECT_EQ(icon.get(kTrousersIcon), 75001);
    bag.resetStorage();
    bag.updateIcon(icon);
    EXPECT_EQ(icon.get(kHatIcon), 0);
}

TEST_F(TAVBagTest, ListsWhatTheForgeAndTheMarketShow) {
    put(kHat, 1, 20);
    put(kFestiveHat, 1, 21);
    put(kGem, 5, 22);
    put(kGem, 5, 23);
    bag.getPlayerItemBySlotPos(23)->binding = true;
    put(kRing, 1, 60);  // beyond the open grids

    TAVBag::ItemList gems;
    // Of the two gem stacks the bound one in slot 23 is left out.
    bag.getItemListNoBindInBag(2, gems);
    EXPECT_EQ(gems.size(), 1u);
    TAVBag::ItemList all;
    bag.getItemListNoBindInBag(0, all);
    EXPECT_EQ(all.size(), 2u) << "the festive hat is bound to whoever gets it";
    TAVBag::ItemList hats;
    bag.getItemListByEquipSlotInBag(kHatSlot, hats);
    // Being bound doesn't matter for this list, so the festive hat is in it.
    EXPECT_EQ(hats.size(), 2u);
    EXPECT_EQ(bag.getEquipPlayerItemListInBag().size(), 2u);

    bag.setBagCount(240);
    put(kSword, 1, 259);
    EXPECT_EQ(bag.getEquipPlayerItemListInBag().size(), 3u);
}
