#pragma once

#include <cstdint>
#include <vector>

#include "game/data/WireRecord.h"

/// What a player gained by reaching a level.
class TAVLevelUpInfo : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t level = 0;
    int32_t str = 0;
    int32_t con = 0;
    int32_t agi = 0;
    int32_t wil = 0;
    int32_t ilt = 0;
    std::vector<int32_t> skillList;
};
