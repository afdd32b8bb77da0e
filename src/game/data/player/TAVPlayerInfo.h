#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/pet/TAVPetInfoData.h"
#include "platform/engine/base/Object.h"

/// The details of another player, for his card. His id isn't among them: the scene that has asked for the
/// card remembers it.
class TAVPlayerInfo : public engine::Object {
public:
    std::string toString();
    void fromBytes(const uint8_t* bytes, uint32_t length);

    std::string name;
    uint8_t flag = 0;
    int8_t job = 0;
    int8_t sex = 0;
    int16_t level = 0;
    int32_t hpValue = 0;
    int8_t atkType = 0;
    int32_t attackValue = 0;
    int32_t speedValue = 0;
    std::vector<TAVPetInfoData> petList;
};
