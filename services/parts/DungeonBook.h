#pragma once

#include <cstdint>
#include <vector>

namespace services {

/// How far a player is in a dungeon.
struct DungeonProgress {
    int32_t dungeon = 0;
    int32_t level = 0;           ///< The last one that is done, since the player has last entered.
    bool isRewardTaken = false;  ///< For the last level.
    int32_t tries = 0;           ///< Today, as those that were bought.
    int32_t bought = 0;

    void fields(auto&& visit) {
        visit("dungeon", dungeon);
        visit("level", level);
        visit("isRewardTaken", isRewardTaken);
        visit("tries", tries);
        visit("bought", bought);
    }
};

struct DungeonBook {
    std::vector<DungeonProgress> dungeons = {};  ///< Those that the player has been to.
    std::vector<int32_t> sweptDungeons = {};     ///< Those that it knows well enough to be swept.

    void fields(auto&& visit) {
        visit("dungeons", dungeons);
        visit("sweptDungeons", sweptDungeons);
    }
};

}  // namespace services
