/*
 * Declares a reward whose amounts start at 0 and whose item list starts empty, so it can be
 * printed before fromBytes has filled it.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/item/TAVItemCount.h"
#include "platform/engine/base/Object.h"

/// What finishing a mission gives.
class TAVMissionReward : public TAVIData, public engine::Object {
public:
    ~TAVMissionReward() override;

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t playerExp = 0;
    int32_t money2 = 0;
    int32_t money3 = 0;
    std::vector<TAVItemCount> itemList;
};
