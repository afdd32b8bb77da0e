#include "game/world/CWorld.h"

#include <gmock/gmock.h>

#include "tests/support/OnTheMap.h"

TEST_F(OnTheMap, IsDescribedForTheLogWithAllWhoAreThere) {
    arrive(kVillage);
    const auto other = engine::adopt(new TAVMapPlayer);
    other->m_id = 8;
    other->m_name = "栗子";
    world->addMapPlayer(other);
    const std::string record = other->toString();
    EXPECT_THAT(world->toString(),
                testing::StartsWith(
                    "MapInfo:fullMapID=1001\nMyPlayer: " + player->toString() + "\nMapPlayers size=1\n" +
                    record + "\nTeam Info: Not Ready\nTAVMapPlayers size=1\n" + record + "\nNPCs size="));
}
