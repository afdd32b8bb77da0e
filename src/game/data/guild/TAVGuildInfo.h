#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A guild in the list of all guilds.
class TAVGuildInfo : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    std::string name;
    int8_t level = 0;
    int32_t rank = 0;
};
