/*
 * Checks what the login keeps about regions and characters while the player chooses among them.
 * Regions are picked by code and characters by ID, and an unknown one gives null. A new region
 * list drops the choice made from the old one. Deleting takes two steps: a character is marked
 * first, and only then removed.
 */
#include "game/net/login/CLoginContext.h"

#include <gtest/gtest.h>

#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"

using engine::adopt;
using engine::Ref;

namespace {

Ref<TAVRegion> region(const char* code, int status) {
    return TAVRegion::create(code, code, "http://127.0.0.1/e/h", "", "",
                             static_cast<TAVRegion::Status>(status));
}

Ref<TAVPlayer> character(int id) {
    const auto player = adopt(new TAVPlayer);
    player->m_id = id;
    player->m_name = "Rose";
    return player;
}

}  // namespace

TEST(CLoginContext, ForgetsTheChosenRegionWithItsList) {
    CLoginContext context;
    EXPECT_EQ(context.getDefaultRegion(), nullptr);
    const Ref<TAVRegion> old = region("a", 2);
    context.setRegionList({old, region("b", 0), region("c", 0)});
    // The first region with status 0 is taken, not the first in the list, which has status 2.
    EXPECT_EQ(context.getDefaultRegion()->code, "b");
    EXPECT_EQ(context.setSelectedRegionWithCode("a"), old);
    // The context gets its own list back, and even that ends the choice.
    context.setRegionList(context.getRegionList());
    EXPECT_EQ(context.getSelectedRegionName(), "");
    EXPECT_EQ(context.setSelectedRegionWithCode("z"), nullptr);
    context.clear();
    // Only the variable here still holds the region, so both the list and the choice have let go
    // of it.
    EXPECT_EQ(old->referenceCount(), 1);
}

TEST(CLoginContext, DeletesOnlyTheMarkedCharacter) {
    CLoginContext context;
    EXPECT_EQ(context.getLoginSessionID(), -1);
    context.setPlayerList({character(1), character(2)});
    context.addNewPlayer(nullptr);
    context.addNewPlayer(character(3));
    // Nothing is marked yet, so nobody goes. The null before it wasn't added either, which makes
    // three.
    context.deleteSelectedPlayer();
    EXPECT_EQ(context.getPlayerList().size(), 3u);
    context.setDeletePlayer(2);
    context.deleteSelectedPlayer();
    EXPECT_EQ(context.getPlayerWithID(2), nullptr);
    // The gap closes: 3 moves up to where 2 was.
    EXPECT_EQ(context.getPlayerAtIndex(1)->m_id, 3);
    EXPECT_EQ(context.getPlayerAtIndex(-1), nullptr);
    context.setSelectedPlayer(3);
    EXPECT_EQ(context.getSelectedPlayerName(), "Rose");
}
