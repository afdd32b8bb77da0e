#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A place of the ladder.
class TAVLadder : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int16_t rank = 0;
    std::string name;
    int8_t level = 0;
    uint8_t job = 0;
    int8_t sex = 0;
    int8_t iconType = 0;  ///< 0: the portrait of job and sex; 1: the head of a pet.
    int32_t iconPetId = 0;
    std::vector<int32_t> petList;  ///< The pets' models, in the order of their icons.
};
