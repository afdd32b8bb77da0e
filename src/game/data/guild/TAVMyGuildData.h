#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// The guild of a player, and his rank in it.
class TAVMyGuildData : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    std::string name;
    int8_t title = 0;  ///< A TAVGuildMember::GUILD_MEMBER_TITTLE.
};
