#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A member of a guild.
class TAVGuildMember : public WireRecord {
public:
    /// The ranks within a guild.
    enum GUILD_MEMBER_TITTLE : int8_t { Leader = 1, Elder = 2, Member = 9, Newcomer = 10 };
    static const char* getTitleText(int8_t title);

    void fields(FieldVisitor& visit) override;

    int32_t guildId = 0;
    int8_t title = 0;  ///< A GUILD_MEMBER_TITTLE.
    int32_t playerID = 0;
    std::string name;
    int8_t level = 0;
    int8_t job = 0;
    int8_t sex = 0;
    bool isOnline = false;
};
