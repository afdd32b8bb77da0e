#pragma once

#include <cstdint>
#include <vector>

namespace services {

/// What a player has done on one day.
struct DaysWork {
    int32_t day = 0;  ///< As a number, such as 20261225.
    int32_t fightsWon = 0;
    int32_t missionsDone = 0;
    int32_t dungeonsDone = 0;
    std::vector<int32_t> mapsSeen = {};
    std::vector<int32_t> rewardedTargets = {};
    int32_t ladderFights = 0;  ///< Only those that the player has begun.
    int32_t worldBossDamage = 0;

    void fields(auto&& visit) {
        visit("day", day);
        visit("fightsWon", fightsWon);
        visit("missionsDone", missionsDone);
        visit("dungeonsDone", dungeonsDone);
        visit("mapsSeen", mapsSeen);
        visit("rewardedTargets", rewardedTargets);
        visit("ladderFights", ladderFights);
        visit("worldBossDamage", worldBossDamage);
    }
};

}  // namespace services
