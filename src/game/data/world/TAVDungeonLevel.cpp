/*
 * Binds the columns of a dungeon level to its fields, for both reading and printing.
 */
#include "game/data/world/TAVDungeonLevel.h"

std::span<const TableColumn<TAVDungeonLevel>> TAVDungeonLevel::columns() {
    static constexpr TableColumn<TAVDungeonLevel> list[] = {
        {"dungeonId", &TAVDungeonLevel::dungeonId},
        {"level", &TAVDungeonLevel::level},
        {"mapId", &TAVDungeonLevel::mapId},
        {"gx", &TAVDungeonLevel::gx},
        {"gy", &TAVDungeonLevel::gy},
        {"bossGroup", &TAVDungeonLevel::bossGroup},
    };
    // The span only points at the list, which therefore has to be static.
    return list;
}
