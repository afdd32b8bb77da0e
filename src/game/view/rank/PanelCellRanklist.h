/*
 * Holds the row, the record and the list for the ladder's best players. The list works on records,
 * and each record passes its ladder entry to the row it fills.
 */
#pragma once

#include "game/data/battle/TAVLadder.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/RankRow.h"

/// A row of the list of the ladder's best players.
class PanelCellRanklist : public LayoutView<PanelCellRanklist, RankRow> {
public:
    static constexpr const char* LAYOUT = "cellRanklist";
    static constexpr engine::Size ROW_SIZE{460, 112};
    static const LayoutBindings<PanelCellRanklist> s_bindings;

    void setLadderInfo(const TAVLadder* entry);

    // The ladder has no damage to show, so that element is hidden as soon as the layout has
    // loaded.
    void onLoadCompleted() override { setShown(m_damage, false); }
};

class PanelCellRanklistData : public ViewCellData<PanelCellRanklist> {
public:
    explicit PanelCellRanklistData(TAVLadder* entry) : m_entry(entry) {}

    TAVLadder* getLadder() const { return m_entry; }

private:
    void fill(PanelCellRanklist* view) override { view->setLadderInfo(m_entry); }

    // Keeps the entry alive for as long as the record exists.
    engine::Ref<TAVLadder> m_entry;
};

class PanelCellRanklistTable : public ListLayer<PanelCellRanklistData> {};
