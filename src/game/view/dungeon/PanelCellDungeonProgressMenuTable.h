#pragma once

#include "game/data/tables/TableRows.h"
#include "game/view/dungeon/PanelCellDungeonProgressMenuData.h"
#include "game/view/list/ListLayer.h"

/// The levels of a dungeon, one below the other.
class PanelCellDungeonProgressMenuTable : public ListLayer<PanelCellDungeonProgressMenuData> {
public:
    void updateCellDungeonProgressMenuList(const TableRows<TAVDungeonLevel>& levels) {
        showRecords(levels, NullRecord::IsLeftOut);
    }
};
