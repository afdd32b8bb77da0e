#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// What a player gained by reaching a level.
class TAVLevelUpInfo : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t level = 0;
    int32_t str = 0;
    int32_t con = 0;
    int32_t agi = 0;
    int32_t wil = 0;
    int32_t ilt = 0;
    std::vector<int32_t> skillList;
};
