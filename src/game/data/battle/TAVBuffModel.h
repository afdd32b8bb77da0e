#pragma once

#include "game/data/tables/TableRow.h"

/// What a buff changes: in battle for some rounds, or in the world for some time.
class TAVBuffModel : public TableRow<TAVBuffModel> {
public:
    int32_t id = 0;
    int32_t groupId = 0;  ///< Buffs of a group replace each other.
    int8_t level = 0;
    std::string name;
    int32_t icon = 0;
    std::string desc;
    int16_t power = 0;  ///< The bonus that it gives, a TAVPowerType.
    int32_t powerValue = 0;
    int8_t status = 0;  ///< The state that it puts a fighter in.
    int8_t round = 0;
    int32_t mapId = 0;
    int32_t deadline = 0;    ///< Minutes from now; 0 for none.
    std::string expireTime;  ///< A fixed end, in milliseconds since 1970.

    static std::span<const TableColumn<TAVBuffModel>> columns();
};
