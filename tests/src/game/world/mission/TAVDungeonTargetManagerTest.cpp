/*
 * Checks whom a dungeon leads the player to: the first guard not yet beaten, then onward once the
 * level is complete. Outside a dungeon there is no target, even with the same NPCs around.
 */
#include "game/world/mission/TAVDungeonTargetManager.h"

#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TargetData.h"
#include "tests/support/OnTheMap.h"

using TAVDungeonTargetManagerTest = OnTheMap;

TEST_F(TAVDungeonTargetManagerTest, LeadsFromFightToFightAndOn) {
    TAVPlayerDungeon& progress = openDungeon(1);
    const auto settleAll = [] {
        settle({.id = 2000, .name = "exit", .type = CNPC::Transport}, 1, 1);
        // The index is what the map's list of hidden NPCs refers to, not the ID: hiding 1 removes
        // guard 2001, so 2002 comes next.
        for (const int16_t index : {1, 2})
            settle({.id = 2000 + index, .name = "guard", .type = CNPC::Dungeon}, 1, 1)->setNPCIndex(index);
    };
    const auto target = [] {
        const engine::Ref<TargetData> found = TAVDungeonTargetManager::getDungeonTarget();
        return found ? std::tuple(found->npcID, found->status, found->mapID) : std::tuple(0, 0, 0);
    };

    arrive(kVillage);
    settleAll();
    EXPECT_EQ(target(), std::tuple(0, 0, 0)) << "no dungeon";
    arrive(kDungeonMap);
    settleAll();
    EXPECT_EQ(target(), std::tuple(2001, TAVMissionManager::InProgress, kVillage));
    map->hideNPC = {1};
    EXPECT_EQ(target(), std::tuple(2002, TAVMissionManager::InProgress, kVillage)) << "who isn't beaten yet";
    // Reaching the level opened by openDungeon(1) turns the status from InProgress to Acceptable.
    progress.m_level = 1;
    EXPECT_EQ(std::get<1>(target()), TAVMissionManager::Acceptable) << "the level is complete";
}
