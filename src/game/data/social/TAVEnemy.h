#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// Somebody who has attacked the player.
class TAVEnemy : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t playerId = 0;
    std::string name;
};
