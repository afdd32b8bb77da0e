/*
 * Checks what an item derives from its row: its class, whether it stacks or binds, its bonuses and
 * the gain and price of improvement. Most cases build an item by hand; the last one reads it
 * through CGameData, because the improvement comes from a second table.
 */
#include "game/data/item/TAVItem.h"

#include <gtest/gtest.h>

#include "game/data/tables/CGameData.h"
#include "tests/support/GameTables.h"

TEST(TAVItem, BelongsToAClassByItsType) {
    struct {
        std::vector<int> types;
        TAVItemClass itemClass;
    } const cases[] = {
        {{11, 14}, TAVItemClass::Weapon},
        {{1, 10, 15, 58}, TAVItemClass::Armour},
        {{30}, TAVItemClass::Formula},
        {{20}, TAVItemClass::Material},
        {{53}, TAVItemClass::Gem},
        {{54}, TAVItemClass::Chest},
        {{16, 19, 21, 31, 36, 50, 52, 55, 57}, TAVItemClass::Consumable},
        {{51}, TAVItemClass::Quest},
        {{-1, 0, 22, 29, 37, 49, 59, 60}, TAVItemClass::Other},
    };
    // The types sit mostly at the ends of the ranges, such as 10 and 11 where armour turns into
    // weapon.
    for (const auto& c : cases) {
        for (const int type : c.types) EXPECT_EQ(TAVItem::getItemClass(type), c.itemClass) << type;
    }
}

TEST(TAVItem, StacksAndBindsByHowLongItLasts) {
    TAVItem item;
    item.maxStackCount = 99;
    EXPECT_TRUE(item.isStackable());
    EXPECT_FALSE(item.isAutoBindable());
    item.expireDate = 1;
    // An end date alone overrules the stack size of 99 and makes the item bind by itself.
    EXPECT_FALSE(item.isStackable());
    EXPECT_TRUE(item.isAutoBindable());
    EXPECT_EQ(item.getBindingType(), 1);
}

TEST(TAVItem, TakesItsIdFromTheColumnIdAndIsNeverNameless) {
    std::map<std::string, std::string> texts{{"itemID", "5"}, {"id", "7"}};
    TAVItem item;
    TAVItem::setWithMap(&item, texts);
    // With both keys present, id wins over itemID.
    EXPECT_EQ(item.itemID, 7);
    EXPECT_EQ(item.name, "XXX");
}

TEST(TAVItem, AddsWhatItsBonusesAndItsImprovementGive) {
    const GameTables tables(
        "INSERT INTO tbl_item(id, type, value1, value2, value3, value4, value5, value6, improveID)"
        " VALUES (8901, 11, 1, 50, 3, 20, 1, 5, 8901);"
        "INSERT INTO tbl_item_improve(id, power1, powerValue1, power2, powerValue2, maxImproveLevel, "
        "priceRatio)"
        " VALUES (8901, 1, 7, 1, 1, 10, 30);");
    const TAVItem* item = CGameData::instance()->getItem(8901);
    // Two of the three pairs are for power 1, and they add up: 50 + 5.
    EXPECT_EQ(item->getItemBuffValue(1), 55);
    EXPECT_EQ(item->getItemBuffValue(0), 0) << "an empty pair is no bonus";
    // Both improvement powers are power 1, so a level gives 7 + 1; three levels make 24, and 12 is
    // cut to the highest level, 10, for 80.
    EXPECT_EQ(item->getImprovedPowerValue(3, 1), 24);
    EXPECT_EQ(item->getImprovedPowerValue(12, 1), 80) << "no further than the highest level";
    EXPECT_EQ(item->getImprovedPowerValue(0, 1), 0);
    EXPECT_EQ(item->getImproveCost(3), 90);

    // Without an improvement row there is no level to reach and no gain.
    const TAVItem plain(8902);
    EXPECT_EQ(plain.getMaxImprovedLV(), 0);
    EXPECT_EQ(plain.getImprovedPowerValue(3, 1), 0);
}
