#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// One battle of a list: who fought, and who won.
class TAVBattleRecord : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int8_t active = 0;
    int8_t win = 0;
    std::string name;
    int32_t battleID = 0;
};
