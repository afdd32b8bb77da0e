#pragma once

#include <cstdint>
#include <vector>

namespace services {

/// How far a player is in a dungeon.
struct DungeonProgress {
    int32_t dungeon = 0;
    int32_t level = 0;           ///< The last level that the player has done in his latest run; 0: none.
    bool isRewardTaken = false;  ///< The reward for the end of that run.
    int32_t tries = 0;           ///< How often he has entered or swept it today.
    int32_t bought = 0;          ///< How many more tries he has bought today.

    void fields(auto&& visit) {
        visit("dungeon", dungeon);
        visit("level", level);
        visit("isRewardTaken", isRewardTaken);
        visit("tries", tries);
        visit("bought", bought);
    }
};

struct DungeonBook {
    std::vector<DungeonProgress> dungeons = {};  ///< The dungeons that the player has been to.
    std::vector<int32_t> sweptDungeons = {};     ///< The dungeons that he may sweep: he has done them once.

    void fields(auto&& visit) {
        visit("dungeons", dungeons);
        visit("sweptDungeons", sweptDungeons);
    }
};

}  // namespace services
