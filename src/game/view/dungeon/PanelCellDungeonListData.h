/*
 * Pairs one dungeon with the row view that draws it, and hands the dungeon over when fill runs.
 */
#pragma once

#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/PanelCellDungeonList.h"
#include "game/view/list/ViewCellData.h"

/// A dungeon in a list.
class PanelCellDungeonListData : public ViewCellData<PanelCellDungeonList> {
public:
    explicit PanelCellDungeonListData(TAVDungeon* dungeon) : m_dungeon(dungeon) {}

    TAVDungeon* getDungeon() const { return m_dungeon; }
    int32_t getID() const { return m_dungeon->id; }

    void setHighlighted(bool isHighlighted) {
        // The highlight goes straight to the row's view and isn't stored here, so without a view
        // the call does nothing.
        if (getCellNode()) getCellNode()->setHighlight(isHighlighted);
    }

private:
    void fill(PanelCellDungeonList* view) override { view->setDungeon(m_dungeon); }

    engine::Ref<TAVDungeon> m_dungeon;
};
