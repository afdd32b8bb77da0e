/*
 * Holds what a battle gave the player, the pets and the bag, as read from the server's bytes.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/item/TAVItemCount.h"
#include "platform/engine/base/Object.h"

/// What one battle gave.
class TAVBattleReward : public TAVIData, public engine::Object {
public:
    // Part of the byte layout: changing it moves every field read after petExp.
    static constexpr int PetCount = 10;

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t playerExp = 0;
    int32_t money2 = 0;
    int32_t money3 = 0;
    std::vector<TAVItemCount> itemList;
    int32_t fame = 0;
    // Filled with zeros from the start, so the ten entries exist before fromBytes runs.
    std::vector<int32_t> petExp = std::vector<int32_t>(PetCount);  ///< Ten values.
    int32_t devote = 0;
};
