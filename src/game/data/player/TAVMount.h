#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A mount that the player owns.
class TAVMount : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_mountId = 0;
    int64_t m_expireTime = 0;
};
