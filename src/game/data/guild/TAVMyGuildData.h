#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// Which guild a player belongs to, and as what.
class TAVMyGuildData : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t id = 0;
    std::string name;
    int8_t title = 0;  ///< A TAVGuildMember::GUILD_MEMBER_TITTLE.
};
