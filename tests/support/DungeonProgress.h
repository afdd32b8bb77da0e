#pragma once

#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVPlayerDungeon.h"

/// How far somebody is in a dungeon today: `DungeonProgress{.id = 2, .tries = 3}.addTo(*player);`
struct DungeonProgress {
    int32_t id;
    int8_t level = 0;  ///< The highest one that is done.
    int8_t tries = 0;
    int8_t bought = 0;
    bool isRewardTaken = false;

    void addTo(TAVPlayer& player) const {
        const auto record = engine::adopt(new TAVPlayerDungeon);
        record->m_dungeonId = id;
        record->m_level = level;
        record->m_challengeCount = tries;
        record->m_extChallengeCount = bought;
        record->m_hasGetReward = isRewardTaken;
        player.addPlayerDungeon(record);
    }
};
