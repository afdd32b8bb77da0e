#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// One of the day's targets, and how far the player is.
class TAVDailyTarget : public WireRecord {
public:
    bool isComplete() const { return progress >= targetCount; }

    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    std::string text;  ///< "{now}" and "{target}" in it stand for the two counts.
    int32_t icon = 0;
    int32_t kind = 0;
    int32_t param = 0;
    int32_t targetCount = 0;
    int32_t rewardItemID = 0;
    int32_t rewardItemCount = 0;
    int32_t rewardPoints = 0;
    int32_t progress = 0;
    bool isGetReward = false;  ///< The reward has been taken.
};
