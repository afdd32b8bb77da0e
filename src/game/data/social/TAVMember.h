/*
 * Holds one member of a team, with a flag for the leader.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A member of a team.
class TAVMember : public WireRecord {
public:
    bool isLeader() const { return leader; }
    // Changes this member only; TAVTeam::setLeader also clears the flag of the others.
    void setLeader(bool isLeader) { leader = isLeader; }

    void fields(FieldVisitor& visit) override;

    int32_t playerId = 0;
    std::string name;
    int16_t level = 0;
    uint8_t job = 0;
    uint8_t sex = 0;
    bool leader = false;
};
