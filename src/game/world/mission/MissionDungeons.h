#pragma once

#include <vector>

#include "game/data/tables/TableRows.h"

class TAVDungeon;

/// Which dungeons the own player's missions lead to.
class MissionDungeons {
public:
    /// True when an accepted mission leads to this dungeon.
    static bool isCurMissionDungeon(const TAVDungeon& dungeon);
    /// True when one of these missions is in progress and leads to one of the dungeons.
    static bool hasMissionDungeon(const TableRows<TAVDungeon>& dungeons, const std::vector<int>& missionIDs);
    /// For std::sort: dungeons of current missions first, then those for higher levels.
    static bool sortDungeonByLevelAndMission(const TAVDungeon* a, const TAVDungeon* b);
};
