#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// One of the day's targets, and how far the player is.
class TAVDailyTarget : public TAVIData, public engine::Object {
public:
    bool isComplete() const { return progress >= targetCount; }

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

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
