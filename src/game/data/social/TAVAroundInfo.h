#pragma once

#include <cstdint>
#include <string>

#include "game/data/player/QVIcon.h"
#include "platform/engine/base/Object.h"

/// A player in the list of players nearby.
class TAVAroundInfo : public engine::Object {
public:
    std::string toString();
    void fromBytes(const uint8_t* bytes, uint32_t length);

    int32_t playerId = 0;
    std::string name;
    int16_t level = 0;
    int8_t job = 0;
    int16_t ladderRank = 0;
    int8_t status = 0;  ///< 1: in a battle.
    uint8_t extra = 0;
    QVIcon icon;
};
