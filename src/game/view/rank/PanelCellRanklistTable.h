#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/rank/PanelCellRanklistData.h"

/// The ladder's best, from the first on.
class PanelCellRanklistTable : public ListLayer<PanelCellRanklistData> {
public:
    void updateRankList(const std::vector<engine::Ref<TAVLadder>>& entries) {
        showRecords(entries, NullRecord::IsLeftOut);
    }
};
