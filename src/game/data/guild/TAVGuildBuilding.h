#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// How far a building of the own guild is.
class TAVGuildBuilding : public TAVIData, public engine::Object {
public:
    TAVGuildBuilding() = default;
    TAVGuildBuilding(int8_t id, int8_t level) : buildingId(id), buildingLevel(level) {}

    bool isUpgrade() const;          ///< An upgrade is running.
    int8_t getCurrentLevel() const;  ///< While one is running, the level before it.

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int8_t buildingId = 0;
    int8_t buildingLevel = 0;
    int64_t completeTime = 0;  ///< When the running upgrade ends, in milliseconds of the server.
};
