#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A member of a team.
class TAVMember : public TAVIData, public engine::Object {
public:
    bool isLeader() const { return leader; }
    void setLeader(bool isLeader) { leader = isLeader; }

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t playerId = 0;
    std::string name;
    int16_t level = 0;
    uint8_t job = 0;
    uint8_t sex = 0;
    bool leader = false;
};
