/*
 * Shows at most 25 missions, in the order in which their ids are given.
 */
#pragma once

#include <algorithm>

#include "game/view/list/ListLayer.h"
#include "game/view/schedule/PanelCellMissionData.h"

/// The player's missions, one below the other.
class PanelCellMissionTable : public ListLayer<PanelCellMissionData> {
public:
    void updateMissionList(std::vector<int32_t> missions) {
        constexpr size_t kMostRows = 25;
        // Ids after the 25th are dropped; a shorter list keeps its length.
        missions.resize(std::min(missions.size(), kMostRows));
        showRecords(missions, NullRecord::IsARow);
    }
};
