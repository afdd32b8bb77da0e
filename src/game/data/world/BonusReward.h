#pragma once

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A reward without content of its own: there is nothing to read.
class BonusReward : public TAVIData, public engine::Object {
public:
    void fromBytes(const uint8_t* /*bytes*/, uint32_t /*length*/) override {}
};
