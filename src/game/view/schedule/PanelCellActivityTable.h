#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/schedule/PanelCellActivityData.h"

/// The events of these days, one below the other.
class PanelCellActivityTable : public ListLayer<PanelCellActivityData> {
public:
    void updateCellActivityList(const std::vector<engine::Ref<TAVActivity>>& activities) {
        showRecords(activities, NullRecord::IsLeftOut);
    }
};
