/*
 * Ties the column names of the buff table to the members that hold their values.
 */
#include "game/data/battle/TAVBuffModel.h"

std::span<const TableColumn<TAVBuffModel>> TAVBuffModel::columns() {
    // Static because the returned span only points at the list, which must outlive the call. A
    // member that is not named here is not part of the column list.
    static constexpr TableColumn<TAVBuffModel> list[] = {
        {"id", &TAVBuffModel::id},
        {"groupId", &TAVBuffModel::groupId},
        {"level", &TAVBuffModel::level},
        {"name", &TAVBuffModel::name},
        {"icon", &TAVBuffModel::icon},
        {"desc", &TAVBuffModel::desc},
        {"power", &TAVBuffModel::power},
        {"powerValue", &TAVBuffModel::powerValue},
        {"status", &TAVBuffModel::status},
        {"round", &TAVBuffModel::round},
        {"mapId", &TAVBuffModel::mapId},
        {"deadline", &TAVBuffModel::deadline},
        {"expireTime", &TAVBuffModel::expireTime},
    };
    return list;
}
