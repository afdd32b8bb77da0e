#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A guild of the list of all guilds.
class TAVGuildInfo : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t id = 0;
    std::string name;
    int8_t level = 0;
    int32_t rank = 0;
};
