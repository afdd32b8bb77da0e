/*
 * Links a ladder entry to the row that shows it: the record keeps the entry alive and hands it
 * over whenever a row is filled.
 */
#pragma once

#include "game/data/battle/TAVLadder.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/PanelCellRanklist.h"

/// One of the ladder's best.
class PanelCellRanklistData : public ViewCellData<PanelCellRanklist> {
public:
    explicit PanelCellRanklistData(TAVLadder* entry) : m_entry(entry) {}

    TAVLadder* getLadder() const { return m_entry; }

private:
    void fill(PanelCellRanklist* view) override { view->setLadderInfo(m_entry); }

    engine::Ref<TAVLadder> m_entry;
};
