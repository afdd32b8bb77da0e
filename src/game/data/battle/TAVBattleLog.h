#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A ladder battle, as a player's log lists it.
class TAVBattleLog : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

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
