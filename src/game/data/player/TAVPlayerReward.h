#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// How far the player is with a reward that has several steps.
class TAVPlayerReward : public WireRecord {
public:
    enum Type : int8_t { Wiki = 1, Login = 2, Donate = 3 };

    TAVPlayerReward() = default;
    TAVPlayerReward(int8_t type, int32_t value1, int32_t value2)
        : type(type), value1(value1), value2(value2) {}

    void fields(FieldVisitor& visit) override;

    int8_t type = 0;
    int32_t value1 = 0;  ///< The number that he has reached, such as a day.
    int32_t value2 = 0;  ///< The number up to which he has taken the rewards.
};
