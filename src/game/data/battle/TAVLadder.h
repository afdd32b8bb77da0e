#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/WireRecord.h"

/// A place on the ladder, and the player who has it.
class TAVLadder : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int16_t rank = 0;
    std::string name;
    int8_t level = 0;
    uint8_t job = 0;
    int8_t sex = 0;
    int8_t iconType = 0;  ///< 0: the portrait of job and sex; 1: the head of a pet.
    int32_t iconPetId = 0;
    std::vector<int32_t> petList;  ///< The pets' models, in the order of their icons.
};
