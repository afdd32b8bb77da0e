#pragma once

#include "game/data/tables/TableRow.h"

/// One level of difficulty of a dungeon: where it starts and who waits at its end.
class TAVDungeonLevel : public TableRecord<TAVDungeonLevel> {
public:
    int32_t dungeonId = 0;
    int8_t level = 0;
    int32_t mapId = 0;
    int8_t gx = 0;
    int8_t gy = 0;
    int32_t bossGroup = 0;

    static std::span<const TableColumn<TAVDungeonLevel>> columns();
};
