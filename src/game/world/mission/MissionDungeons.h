#pragma once

#include <vector>

#include "game/data/tables/TableRows.h"

class TAVDungeon;

/// Which dungeons the own player's missions lead to.
class MissionDungeons {
public:
    /// A mission that the player has accepted leads there.
    static bool isCurMissionDungeon(const TAVDungeon& dungeon);
    /// One of the dungeons has one of these missions, and the player is working at it.
    static bool hasMissionDungeon(const TableRows<TAVDungeon>& dungeons, const std::vector<int>& missionIDs);
    /// For std::sort: dungeons of current missions first, then those for higher levels.
    static bool sortDungeonByLevelAndMission(const TAVDungeon* a, const TAVDungeon* b);
};
