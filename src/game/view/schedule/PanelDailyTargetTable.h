#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/schedule/PanelDailyTargetData.h"

/// The day's targets, one below the other.
class PanelDailyTargetTable : public ListLayer<PanelDailyTargetData> {
public:
    void updateCellList(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
        showRecords(targets, NullRecord::IsLeftOut);
    }
};
