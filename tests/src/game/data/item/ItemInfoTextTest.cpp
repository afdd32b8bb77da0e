/*
 * Checks the text for a gem in a socket, built from up to two pairs of power and value.
 */
#include "game/data/item/ItemInfoText.h"

#include <gtest/gtest.h>

#include "game/data/item/TAVPlayerItem.h"
#include "tests/support/GameTables.h"

TEST(ItemInfoText, TellsWhatAGemAdds) {
    const GameTables tables(
        "INSERT INTO tbl_item(id, type, value1, value2, value3, value4) VALUES"
        " (8701, 53, 1, 12, 0, 0), (8702, 53, 1, 12, 20, 3), (8703, 53, 0, 0, 2, 5);");
    TAVPlayerItem item;
    for (int socket = 0; socket < 3; ++socket) item.setGem(socket, 8701 + socket);
    // The comma belongs to the first pair, so it stays when no second pair follows; 8703 has an
    // empty first pair and so no comma.
    EXPECT_EQ(ItemInfoText::getGemText(&item, 0), "（+12物攻,）");
    EXPECT_EQ(ItemInfoText::getGemText(&item, 1), "（+12物攻,+3%速度）");
    EXPECT_EQ(ItemInfoText::getGemText(&item, 2), "（+5%物攻）");
    EXPECT_EQ(ItemInfoText::getGemText(&item, 3), "(未镶嵌)");
    EXPECT_EQ(ItemInfoText::getGemText(nullptr, 0), "NULL item");
}
