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
    std::string date;  ///< When, as it is shown.
    int32_t mapId = 0;
    int32_t npcId = 0;  ///< Who hosts it.
    int16_t level = 0;  ///< What a player must have reached.
    int8_t type = 0;    ///< A Type; most have none.
};
