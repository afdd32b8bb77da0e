#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// An event that takes place at set times.
class TAVActivity : public WireRecord {
public:
    enum Type : int8_t { GiftCodes = 1 };

    bool isContainMap(int32_t id) const { return id == mapId; }

    void fields(FieldVisitor& visit) override;

    int32_t id = 0;
    std::string name;
    std::string info;
    std::string date;  ///< When it takes place, as a text for the player.
    int32_t mapId = 0;
    int32_t npcId = 0;  ///< The NPC who hosts it.
    int16_t level = 0;  ///< The level that a player needs.
    int8_t type = 0;    ///< A Type; most have none.
};
