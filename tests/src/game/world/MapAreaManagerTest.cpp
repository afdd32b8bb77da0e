/*
 * Lets the manager read a hand-made block of entries and checks the lookup by map and by region,
 * for unknown ids too.
 */
#include "game/world/MapAreaManager.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "tests/support/WireBytes.h"

TEST(MapAreaManager, FindsMapsAndTheirRegions) {
    const auto area = [](int map, const char* name, int region) {
        return WireBytes().i32(map).text(name).i16(region).text("Vale").i16(3).i16(4).i16(20).i8(1);
    };
    WireBytes bytes;
    // Announces a million entries where four follow, so reading has to end with the bytes.
    bytes.i32(1'000'000)
        .add(area(5, "old", 1))
        .add(area(2, "Mill", 1))
        .add(area(7, "Cave", 2))
        .add(area(5, "Oak", 1));
    MapAreaManager manager;
    const int before = manager.getMapAreaCount();
    QVDataBlock in(bytes.data(), bytes.size());
    manager.readFromBlock(in);
    // Four entries are three maps, as 5 comes twice and the later Oak replaces old. It may be
    // fewer if the manager knew some before.
    EXPECT_LE(manager.getMapAreaCount(), before + 3) << "a count beyond the bytes adds nothing";
    EXPECT_EQ(manager.getMapName(5), "Oak");
    EXPECT_EQ(manager.getMapArea(5)->reqLevel, 20);
    EXPECT_EQ(manager.getMapName(-1), "NULL");
    EXPECT_EQ(manager.getMapArea(-1), nullptr);
    std::vector<MapArea*> list;
    manager.getMapListByAreaID(2, list);
    ASSERT_EQ(list.size(), 1u);
    EXPECT_EQ(list[0]->mapName, "Cave");
}
