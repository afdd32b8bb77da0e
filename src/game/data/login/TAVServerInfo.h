#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// One game server of a region.
class TAVServerInfo : public TAVIData, public engine::Object {
public:
    TAVServerInfo() = default;
    TAVServerInfo(uint8_t id, const std::string& name) : id(id), name(name) {}

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    uint8_t id = 0;
    std::string name;
    std::string httpURL;
    std::string socketURL;
};
