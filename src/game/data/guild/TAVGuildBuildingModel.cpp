/*
 * Ties the column names of the building table to members of the row, so that a reader can fill
 * rows by name.
 */
#include "game/data/guild/TAVGuildBuildingModel.h"

std::span<const TableColumn<TAVGuildBuildingModel>> TAVGuildBuildingModel::columns() {
    // Static, because the returned span only points to the list and doesn't own it.
    static constexpr TableColumn<TAVGuildBuildingModel> list[] = {
        {"id", &TAVGuildBuildingModel::id},
        {"level", &TAVGuildBuildingModel::level},
        {"reqStone", &TAVGuildBuildingModel::reqStone},
        {"reqWood", &TAVGuildBuildingModel::reqWood},
        {"reqLiveness", &TAVGuildBuildingModel::reqLiveness},
        {"reqMoney1", &TAVGuildBuildingModel::reqMoney1},
        {"reqLevel", &TAVGuildBuildingModel::reqLevel},
        {"reqTime", &TAVGuildBuildingModel::reqTime},
        {"info", &TAVGuildBuildingModel::info},
    };
    return list;
}
