/*
 * Connects a dungeon to the row that shows it and to the list of these rows. The table takes
 * dungeons as records, and the data object of a record passes its dungeon to the row's setDungeon
 * in fill().
 */
#pragma once

#include "game/data/world/TAVDungeon.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of a list of dungeons.
class PanelCellDungeonList : public LayoutView<PanelCellDungeonList> {
public:
    static constexpr const char* LAYOUT = "cellDungeon";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellDungeonList> s_bindings;

    void setDungeon(TAVDungeon* dungeon);  ///< Shows a mark when the player has a mission there.
    void setHighlight(bool isHighlighted);

private:
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Sprite> m_missionIcon;
};

// The data behind a row. Its dungeon must not be null, because getID and toString read it without
// a check.
class PanelCellDungeonListData : public ViewCellData<PanelCellDungeonList> {
public:
    explicit PanelCellDungeonListData(TAVDungeon* dungeon) : m_dungeon(dungeon) {}

    TAVDungeon* getDungeon() const { return m_dungeon; }
    int32_t getID() const { return m_dungeon->id; }

    // Has an effect only while the data has a view. The state isn't kept here, so a view that is
    // attached later must be highlighted again.
    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setHighlight(isHighlighted);
    }

    std::string toString() const override {
        return engine::formatted("PanelCellDungeonListData: m_dungeonID=%d", m_dungeon->id);
    }

private:
    void fill(PanelCellDungeonList* view) override { view->setDungeon(m_dungeon); }

    // Keeps the dungeon alive as long as the list has its data.
    engine::Ref<TAVDungeon> m_dungeon;
};

class PanelCellDungeonListTable : public ListLayer<PanelCellDungeonListData> {
public:
    void updateDungeonList(const TableRows<TAVDungeon>& dungeons) {
        // Null records are left out because the row's data can't do without a dungeon.
        showRecords(dungeons, NullRecord::IsLeftOut);
    }
};
