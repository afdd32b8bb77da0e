/*
 * Carries one dungeon level to its row view. Fill hands the level on unchecked, because the view
 * itself ignores null.
 */
#pragma once

#include "game/data/world/TAVDungeonLevel.h"
#include "game/view/dungeon/PanelCellDungeonProgressMenu.h"
#include "game/view/list/ViewCellData.h"

/// A level of a dungeon in a list.
class PanelCellDungeonProgressMenuData : public ViewCellData<PanelCellDungeonProgressMenu> {
public:
    explicit PanelCellDungeonProgressMenuData(TAVDungeonLevel* level) : m_level(level) {}

private:
    void fill(PanelCellDungeonProgressMenu* view) override { view->setDungeonLevel(m_level); }

    engine::Ref<TAVDungeonLevel> m_level;
};
