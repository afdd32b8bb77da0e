#pragma once

#include <vector>

#include "game/data/tables/TableRows.h"
#include "game/view/dungeon/DungeonListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelDungeonBase;

/// The dungeons whose entrance is on this map, a page for each kind.
class DungeonEnterView : public TAVBasePopupView, public DungeonListener {
public:
    static constexpr int TAG = 10004;

    /// The dungeon is the one that the player has asked for, by its id: it is shown first, unless a mission
    /// leads elsewhere.
    static DungeonEnterView* create(int32_t dungeonID = 0);
    explicit DungeonEnterView(int32_t dungeonID);
    ~DungeonEnterView() override;

    void refreshView();
    void onDungeonsChanged() override { refreshView(); }

private:
    void addPages(const TableRows<TAVDungeon>& dungeons);
    void openFirstPage(const TableRows<TAVDungeon>& dungeons, int32_t dungeonID);
    bool showDungeon(int32_t id);
    bool isEmpty(int tab) const;
    void markTab(int tab);

    std::vector<engine::Ref<PanelDungeonBase>> m_pages;
};
