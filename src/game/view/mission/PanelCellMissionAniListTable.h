#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/mission/PanelMissionAniListData.h"

/// Pages of the story, one below the other.
class PanelCellMissionAniListTable : public ListLayer<PanelMissionAniListData> {
public:
    void updateCellMissionAniList(const std::vector<int>& animationIDs) {
        showRecords(animationIDs, NullRecord::IsARow);
    }
};
