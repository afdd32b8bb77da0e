#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/rank/PanelCellLadderRecordData.h"

/// The player's fights on the ladder. Every other row is lighter.
class PanelCellLadderRecordTable : public ListLayer<PanelCellLadderRecordData> {
public:
    PanelCellLadderRecordTable() { lightEveryOtherRow(); }

    void updateRecordList(const std::vector<engine::Ref<TAVBattleLog>>& battles) {
        showRecords(battles, NullRecord::IsARow);
    }
};
