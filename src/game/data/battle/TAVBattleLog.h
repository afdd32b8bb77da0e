#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A ladder battle, as a player's log lists it.
class TAVBattleLog : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    int32_t actor = 0;
    std::string actorName;
    int32_t actorRank = 0;
    int32_t target = 0;
    std::string targetName;
    int32_t targetRank = 0;
    int8_t result = 0;
    int32_t time = 0;
};
