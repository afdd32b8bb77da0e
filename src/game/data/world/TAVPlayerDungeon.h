#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// How far the player is in a dungeon.
class TAVPlayerDungeon : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t m_dungeonId = 0;
    int8_t m_level = 0;  ///< The highest level that he has completed.
    int8_t m_challengeCount = 0;
    bool m_hasGetReward = false;
    int8_t m_extChallengeCount = 0;  ///< Challenges bought.
};
