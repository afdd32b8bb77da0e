#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// A building of the own guild: its level, and the upgrade that is running.
class TAVGuildBuilding : public WireRecord {
public:
    TAVGuildBuilding() = default;
    TAVGuildBuilding(int8_t id, int8_t level) : buildingId(id), buildingLevel(level) {}

    bool isUpgrade() const;          ///< An upgrade is running.
    int8_t getCurrentLevel() const;  ///< During an upgrade, the level before it.

    void fields(FieldVisitor& visit) override;

    int8_t buildingId = 0;
    int8_t buildingLevel = 0;
    int64_t completeTime = 0;  ///< When the running upgrade ends, in milliseconds of the server.
};
