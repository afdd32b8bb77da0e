/*
 * Links dungeons with missions through the mission list of each dungeon. One check asks the own
 * player's record and the schedule, another the status in the mission manager; the sort order
 * builds on the first.
 */
#include "game/world/mission/MissionDungeons.h"

#include <algorithm>

#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVDungeon.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionSchedule.h"

bool MissionDungeons::isCurMissionDungeon(const TAVDungeon& dungeon) {
    const TAVPlayer* player = OwnCharacter::record();
    // Being accepted isn't enough: the schedule must list the mission too. Without a player record
    // no dungeon counts.
    return player && std::ranges::any_of(dungeon.missionIDList, [&](int32_t mission) {
               return player->isMissionAccept(mission) && TAVMissionSchedule::instance()->lists(mission);
           });
}

bool MissionDungeons::hasMissionDungeon(const TableRows<TAVDungeon>& dungeons,
                                        const std::vector<int>& missionIDs) {
    const auto isUnderWay = [&](int mission) {
        return std::ranges::find(missionIDs, mission) != missionIDs.end() &&
               TAVMissionManager::instance()->getPlayerMissionStatus(mission) ==
                   TAVMissionManager::InProgress;
    };
    return std::ranges::any_of(dungeons, [&](const TAVDungeon* dungeon) {
        return std::ranges::any_of(dungeon->missionIDList, isUnderWay);
    });
}

bool MissionDungeons::sortDungeonByLevelAndMission(const TAVDungeon* a, const TAVDungeon* b) {
    if (!a || !b) return false;
    const bool isCurrentA = isCurMissionDungeon(*a);
    const bool isCurrentB = isCurMissionDungeon(*b);
    // A current dungeon for level 10 comes before another one for level 50. If both or neither are
    // current, level 50 comes first. Equal ones give false both ways, as std::sort requires.
    return isCurrentA == isCurrentB ? a->reqMinLevel > b->reqMinLevel : isCurrentA;
}
