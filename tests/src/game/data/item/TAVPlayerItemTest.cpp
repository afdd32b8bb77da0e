/*
 * Checks how numbered attributes change a player's item, and that a clone stands on its own.
 */
#include "game/data/item/TAVPlayerItem.h"

#include <gtest/gtest.h>

#include "game/data/item/TAVItem.h"

TEST(TAVPlayerItem, TakesTheServersChanges) {
    TAVPlayerItem item;
    item.binding = true;
    item.set(1, -3);
    EXPECT_FALSE(item.binding);
    // The level is held at 127 instead of wrapping.
    item.set(2, 300);
    EXPECT_EQ(item.improveLevel, 127);
    // Attributes 3 to 8 are the six sockets, so socket 0 gets 501 and socket 5 gets 506. Numbers 9
    // and 0 below change nothing checked here.
    for (int attribute = 3; attribute <= 8; ++attribute) item.set(attribute, 498 + attribute);
    item.set(9, 1);
    item.set(0, 1);

    const engine::Ref<TAVPlayerItem> copy = item.clone();
    for (int socket = 0; socket < 6; ++socket) EXPECT_EQ(copy->getGemID(socket), 501 + socket);
    EXPECT_EQ(copy->getGemObj(0)->itemID, 501);
    EXPECT_EQ(copy->getGemObj(6), nullptr);
    EXPECT_EQ(copy->getGemObj(-1), nullptr);
    // 0 empties the socket, but in the original alone.
    item.set(3, 0);
    EXPECT_EQ(item.getGemObj(0), nullptr);
    EXPECT_EQ(copy->getGemID1(), 501);
}

TEST(TAVPlayerItem, TakesItsEndFromTheItemsDate) {
    TAVItem item(9001);
    item.expireDate = 12345;
    const TAVPlayerItem made(&item, 3);
    EXPECT_EQ(made.itemID, 9001);
    EXPECT_EQ(made.expireTime, 12345);
    EXPECT_EQ(made.slotPos, -1);
    EXPECT_FALSE(made.isEquipped());
}
