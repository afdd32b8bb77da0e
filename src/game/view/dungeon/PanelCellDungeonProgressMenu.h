/*
 * Brings the levels of a dungeon from table rows to the screen. The list takes the records, a data
 * object keeps one level for its row, and fill passes that level to the view's setDungeonLevel,
 * which writes the labels and then updates the sign.
 */
#pragma once

#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVDungeonLevel.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of a dungeon's levels. It names the boss of the level, and shows whether the player has
/// passed it.
class PanelCellDungeonProgressMenu : public LayoutView<PanelCellDungeonProgressMenu> {
public:
    static constexpr const char* LAYOUT = "dungeonProgressMenu";
    static constexpr engine::Size ROW_SIZE{350, 72};
    static const LayoutBindings<PanelCellDungeonProgressMenu> s_bindings;

    void setDungeonLevel(const TAVDungeonLevel* level);  ///< Null changes nothing.

protected:
    // The names in s_bindings tie these three to the nodes of the layout.
    engine::Weak<engine::Sprite> m_iconSign;
    engine::Weak<engine::Label> m_levelLabel;
    engine::Weak<engine::Label> m_nameLabel;

private:
    void refreshSign(int8_t level);
};

class PanelCellDungeonProgressMenuData : public ViewCellData<PanelCellDungeonProgressMenu> {
public:
    explicit PanelCellDungeonProgressMenuData(TAVDungeonLevel* level) : m_level(level) {}

    std::string toString() const override {
        // Needs a level that isn't null, because it is read without a check.
        return "PanelCellDungeonProgressMenuData: dungeonLevel=" + m_level->toString();
    }

private:
    void fill(PanelCellDungeonProgressMenu* view) override { view->setDungeonLevel(m_level); }

    engine::Ref<TAVDungeonLevel> m_level;
};

class PanelCellDungeonProgressMenuTable : public ListLayer<PanelCellDungeonProgressMenuData> {
public:
    void updateCellDungeonProgressMenuList(const TableRows<TAVDungeonLevel>& levels) {
        // Null records are left out here, so they don't become rows.
        showRecords(levels, NullRecord::IsLeftOut);
    }
};
