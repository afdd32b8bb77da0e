#pragma once

#include "game/data/tables/TableRow.h"

/// What a guild needs to raise a building to a level.
class TAVGuildBuildingModel : public TableRow<TAVGuildBuildingModel> {
public:
    int16_t id = 0;
    int16_t level = 0;
    int32_t reqStone = 0;
    int32_t reqWood = 0;
    int32_t reqLiveness = 0;
    int32_t reqMoney1 = 0;
    int16_t reqLevel = 0;  ///< Of the guild.
    int32_t reqTime = 0;   ///< Minutes.
    std::string info;

    static std::span<const TableColumn<TAVGuildBuildingModel>> columns();
};
