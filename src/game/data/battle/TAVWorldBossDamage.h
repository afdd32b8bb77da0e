#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// How much a player has hurt the world boss.
class TAVWorldBossDamage : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int16_t rank = 0;
    int32_t playerID = 0;
    std::string name;
    int8_t level = 0;
    int8_t job = 0;
    int8_t sex = 0;
    int32_t damage = 0;
};
