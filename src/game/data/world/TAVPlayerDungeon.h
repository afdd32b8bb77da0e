#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// How far the player is in a dungeon.
class TAVPlayerDungeon : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_dungeonId = 0;
    int8_t m_level = 0;  ///< The highest one that is done.
    int8_t m_challengeCount = 0;
    bool m_hasGetReward = false;
    int8_t m_extChallengeCount = 0;  ///< Challenges bought.
};
