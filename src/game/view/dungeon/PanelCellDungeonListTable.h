/*
 * Shows a set of dungeons as rows of a list, with null records left out.
 */
#pragma once

#include "game/view/dungeon/PanelCellDungeonListData.h"
#include "game/view/list/ListLayer.h"

/// Dungeons, one below the other.
class PanelCellDungeonListTable : public ListLayer<PanelCellDungeonListData> {
public:
    void updateDungeonList(const TableRows<TAVDungeon>& dungeons) {
        showRecords(dungeons, NullRecord::IsLeftOut);
    }
};
