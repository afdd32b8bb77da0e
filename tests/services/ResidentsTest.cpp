/*
 * Settles residents from a text file in a world where a player already bears the name of one of
 * them, and checks that he keeps it while the other resident gets all that the text gives her.
 */
#include <gtest/gtest.h>

#include "services/Newcomer.h"
#include "services/Player.h"
#include "services/World.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"

using services::Player;

TEST(Residents, LiveLikePlayersWhoseNamesTheyLeaveAlone) {
    const TemporaryFolder folder;
    folder.write("residents.txt", R"(
guild 7 磨坊之友
  notice 汤在炉子上

resident 900001 南溪
  wizard
  female
  level 30
  pet 40210001
  pet 1
  leads guild 7
  answers 来坐坐吧

resident 900002 小麦
)");
    services::World world("resources", packedWorld(), {});
    world.residents = services::readResidents(folder.path("residents.txt"));
    const Player& player = settle(world, "小麦", [](Player&) {});
    settleResidents(world);
    // Settling them again must not add anything: the checks below still expect two pets and the
    // first rank.
    settleResidents(world);

    const Player* resident = world.accounts.player(900001);
    ASSERT_TRUE(resident);
    EXPECT_EQ(resident->name, "南溪");
    EXPECT_EQ(resident->level, 30);
    EXPECT_EQ(resident->rank, 1);
    EXPECT_EQ(resident->guild, world.accounts.commons.guilds.front().id);
    ASSERT_EQ(resident->pets.size(), 2);
    EXPECT_EQ(resident->battlePets.front(), resident->pets.back().id);
    // Compares addresses, so the player must also have stayed in his place while residents were
    // added.
    EXPECT_EQ(world.accounts.playerNamed("小麦"), &player) << "it was there before";
    EXPECT_EQ(player.pets.front().id, 1);
}
