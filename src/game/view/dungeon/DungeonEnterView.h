/*
 * Declares a popup that builds its pages in the constructor and, as a DungeonListener, refreshes
 * them when it is told of a change.
 */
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

    static DungeonEnterView* create();
    DungeonEnterView();
    ~DungeonEnterView() override;

    void refreshView();
    void onDungeonsChanged() override { refreshView(); }

private:
    void addPages(const TableRows<TAVDungeon>& dungeons);
    void openFirstPage(const TableRows<TAVDungeon>& dungeons);
    void markTab(int tab);

    // Strong references in the order of the tabs, so refreshView can call each page without a
    // check.
    std::vector<engine::Ref<PanelDungeonBase>> m_pages;
};
