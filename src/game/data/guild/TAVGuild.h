/*
 * Declares the record of the own guild; its fields start at zero or empty and reach other code
 * through one visiting method.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A guild, as its own members see it.
class TAVGuild : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    std::string name;
    int8_t level = 0;
    int32_t stone = 0;
    int32_t wood = 0;
    int32_t money1 = 0;
    int32_t liveness = 0;
    std::string notice;
    int16_t memberCount = 0;
    std::string masterName;
};
