/*
 * Checks the description of the world for the log, and what a request for a monster fight does to
 * the NPC who was touched.
 */
#include "game/world/CWorld.h"

#include <gmock/gmock.h>

#include "game/world/TAVPlayerCollisionHandler.h"
#include "tests/support/OnTheMap.h"

TEST_F(OnTheMap, IsDescribedForTheLogWithAllWhoAreThere) {
    arrive(kVillage);
    const auto other = engine::adopt(new TAVMapPlayer);
    other->m_id = 8;
    other->m_name = "栗子";
    world->addMapPlayer(other);
    const std::string record = other->toString();
    // The other player is listed twice, among MapPlayers and among TAVMapPlayers. The comparison
    // stops before the number of NPCs, which depends on the map.
    EXPECT_THAT(world->toString(),
                testing::StartsWith(
                    "MapInfo:fullMapID=1001\nMyPlayer: " + player->toString() + "\nMapPlayers size=1\n" +
                    record + "\nTeam Info: Not Ready\nTAVMapPlayers size=1\n" + record + "\nNPCs size="));
}

TEST_F(OnTheMap, HidesWhoeverIsFoughtButTheDragon) {
    constexpr int32_t kDragon = 309, kItsGroup = 1010, kAnother = 91;
    arrive(kTown);
    CNPC* dragon = npc(kDragon);
    TAVPlayerCollisionHandler* touches = world->getCollisionHandler();
    touches->setLastNPC(dragon);
    EXPECT_TRUE(world->toMonsterBattle(kItsGroup, dragon->getNPCIndex()));
    EXPECT_TRUE(dragon->isVisible());
    EXPECT_EQ(touches->getLastNPC(), dragon);

    world->battleStarted();
    // The NPC is the same and only the group differs: with 1010 he stayed visible and last
    // touched, with 91 he falls asleep and is forgotten.
    EXPECT_TRUE(world->toMonsterBattle(kAnother, dragon->getNPCIndex()));
    EXPECT_EQ(dragon->getVisibleStatus(), CNPC::Asleep);
    EXPECT_EQ(touches->getLastNPC(), nullptr);
}
