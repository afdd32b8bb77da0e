/*
 * Declares the record of a territory with its requirements, rewards and two sides; it extends the
 * inherited reading with a log line.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A territory that guilds fight for.
class TAVTerritory : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t id = 0;
    int32_t icon = 0;
    std::string name;
    std::string info;
    int32_t reqLiveness = 0;
    // Visited as a byte, although the member is wider.
    int32_t reqLevel = 0;
    int32_t rewardStone = 0;
    int32_t rewardWood = 0;
    int32_t rewardMoney1 = 0;
    std::string defenderName;
    std::string attackerName;
};
