/*
 * Checks how an NPC on a map presents itself: what the map's data say of him, his wandering, his
 * sleep, and his visibility in a dungeon and in the fight for a territory. arrive() brings the
 * player to a map and settle() adds an NPC made for the test. What depends on time or progress
 * shows once a frame has passed and update() has run, so the tests move the clock first and update
 * the NPC afterwards.
 */
#include "game/world/CNPC.h"

#include <gmock/gmock.h>

#include <set>

#include "game/data/guild/TAVMyGuildData.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "tests/support/OnTheMap.h"

using testing::ElementsAre;
using testing::Pair;

namespace {

using CNPCTest = OnTheMap;

std::pair<int, int> cellOf(CNPC* npc) {
    return {npc->getGX(), npc->getGY()};
}

}  // namespace

TEST_F(CNPCTest, LivesWhereTheMapHasHim) {
    arrive(kVillage);
    CNPC* cat = npc(108);
    ASSERT_TRUE(cat);
    EXPECT_EQ(cat->getName(), "阿橘");
    EXPECT_EQ(cellOf(cat), std::pair(cat->getSourceX(), cat->getSourceY()));
    EXPECT_TRUE(cat->getModelSprite());
    EXPECT_TRUE(cat->isNormal());
    EXPECT_FALSE(cat->isShop());
    EXPECT_TRUE(npc(102)->isShop());
    EXPECT_THAT(npc(101)->getMissionIDList(), testing::IsSupersetOf({649, 651}));

    CNPC* way = world->getJumpMapNPC(kForest);
    ASSERT_EQ(way, npc(151));
    EXPECT_TRUE(way->isTransport());
    EXPECT_EQ(way->getJumpMapEvent(kForest)->getGX(), 21);
    EXPECT_FALSE(way->hasJumpMapEvent(kTown));

    // The manager is emptied while the cat stays on the map, so a name that was looked up there on
    // every call would be lost here.
    QVNPCManager::instance()->clear();
    EXPECT_EQ(cat->getName(), "阿橘") << "who is on the map knows who he is";
}

TEST_F(CNPCTest, StandsThereUnknown) {
    CNPC stranger;
    stranger.setNPCID(9999);
    stranger.setSourcePosition(2, 3);
    // With no data for id 9999 the name falls back to npc_ and the id, the type is -1 and the list
    // of ways is empty. He still has to get through update() and stay visible.
    stranger.initNPCData();
    frames(10);
    stranger.update();
    EXPECT_EQ(stranger.toString(), "id=9999 name=npc_9999 gx, gy=2,3");
    EXPECT_EQ(stranger.getNPCType(), -1);
    EXPECT_FALSE(stranger.isShop());
    EXPECT_TRUE(stranger.getJumpMapEventList().empty());
    EXPECT_TRUE(stranger.isVisible());
}

TEST_F(CNPCTest, WandersAroundHome) {
    arrive(kVillage);
    CNPC* cat = settle({.id = 2000, .rangeX = 3}, 20, 22);
    const engine::Point firstDrawn = cat->getReferencePoint();
    std::set<std::pair<int, int>> visited;
    const auto letHimWander = [&] {
        // 5000 frames of 0.1 seconds are 500 seconds, which leaves him time to reach both ends of
        // his range. The set has to match exactly, so a shorter walk could miss a cell.
        for (int frame = 0; frame < 5000; ++frame) {
            engine::TestDriver::frame(0.1F);
            cat->update();
            visited.insert(cellOf(cat));
        }
    };
    letHimWander();
    // A rangeX of 3 around column 20 gives 18 to 22, two cells to each side, so the range itself
    // is one more than the farthest he goes. No range is given for the rows, and he stays in 22.
    EXPECT_THAT(visited, ElementsAre(Pair(18, 22), Pair(19, 22), Pair(20, 22), Pair(21, 22), Pair(22, 22)));
    EXPECT_EQ(cat->getReferencePoint().x, firstDrawn.x);

    cat->setCanMove(false);
    engine::TestDriver::frame();
    for (int frame = 0; frame < 10; ++frame) cat->update();  // to the end of his step
    // Cleared only after the step in progress has ended, as the cell he was leaving would
    // otherwise count as a second one.
    visited.clear();
    letHimWander();
    EXPECT_EQ(visited.size(), 1u);
}

TEST_F(CNPCTest, SleepsForLessThanAMinute) {
    CNPC* npc = settle({.id = 2000}, 1, 1);
    npc->setVisibleStatus(CNPC::Asleep);
    const auto sleep = [npc](int seconds) {
        engine::TestDriver::frame(static_cast<float>(seconds));
        npc->update();
    };
    sleep(39);
    EXPECT_FALSE(npc->isVisible());
    // The seconds add up: he still sleeps after 39 and is awake after 39 + 12 = 51.
    sleep(12);
    EXPECT_TRUE(npc->isVisible());
}

TEST_F(CNPCTest, ShowsAsTheDungeonGoes) {
    TAVPlayerDungeon& progress = openDungeon(2);
    arrive(kDungeonMap);
    CNPC* exit = settle({.id = 2000, .type = CNPC::Transport}, 1, 1);
    CNPC* guard = settle({.id = 2001, .type = CNPC::Dungeon}, 1, 1);
    guard->setNPCIndex(5);
    const auto show = [&] {
        engine::TestDriver::frame();
        exit->update();
        guard->update();
        return std::pair(exit->getVisibleStatus(), guard->getVisibleStatus());
    };

    EXPECT_EQ(show(), std::pair(CNPC::Hidden, CNPC::Visible));
    // The guard has index 5. While the last fight was with 5, update() leaves him asleep; once it
    // was with 6, the same call makes him visible again.
    world->setLastBattleNPCIndex(5);
    guard->setVisibleStatus(CNPC::Asleep);
    EXPECT_EQ(show().second, CNPC::Asleep) << "after the fight with him";
    world->setLastBattleNPCIndex(6);
    EXPECT_EQ(show().second, CNPC::Visible);
    map->hideNPC = {5};
    EXPECT_EQ(show().second, CNPC::Hidden);
    // Emptied again, so that the guard's hiding below comes from the level that was reached and
    // not from this list.
    map->hideNPC = {};
    progress.m_level = 2;
    EXPECT_EQ(show(), std::pair(CNPC::Visible, CNPC::Hidden));
}

TEST_F(CNPCTest, TakesASideInTheFightForATerritory) {
    constexpr int32_t kFirstGuild = 1, kSecondGuild = 2, kOtherGuild = 3;
    constexpr int64_t kTerritory = int64_t{4} << 56 | kVillage;
    map->guildBattleData = engine::adopt(new TAVGTerritory);
    map->guildBattleData->guildID1 = kFirstGuild;
    map->guildBattleData->guildID2 = kSecondGuild;
    // 9052 is left out on purpose: it is the one that has to be invisible at the end.
    map->guildBattleData->showNPCList = {9003, 42};
    arrive(kTerritory);
    const std::map<int32_t, CNPC*> npcs = {{42, settle({.id = 42}, 1, 1)},
                                           {9003, settle({.id = 9003}, 1, 1)},
                                           {9052, settle({.id = 9052}, 1, 1)}};
    EXPECT_EQ(npcs.at(42)->isSideNPCInGuildBattle(), CNPC::NoFight) << "for a player without a guild";

    player->m_myGuildData = engine::adopt(new TAVMyGuildData);
    // 9003 sides with the first guild and 9052 with the second. 42 sides with neither, and a third
    // guild has nobody on its side.
    const std::pair<int32_t, std::set<int32_t>> ownNPCs[] = {
        {kFirstGuild, {9003}}, {kSecondGuild, {9052}}, {kOtherGuild, {}}};
    for (const auto& [guild, own] : ownNPCs) {
        player->m_myGuildData->id = guild;
        for (const auto& [id, npc] : npcs)
            EXPECT_EQ(npc->isSideNPCInGuildBattle(), own.contains(id) ? CNPC::OwnSide : CNPC::OtherSide)
                << guild << ", " << id;
    }
    // The player is still in the third guild from the loop above, so all three are on the other
    // side. What tells them apart here is showNPCList alone.
    for (const auto& [id, npc] : npcs) {
        npc->update();
        EXPECT_EQ(npc->isVisible(), id != 9052) << id;
    }
}
