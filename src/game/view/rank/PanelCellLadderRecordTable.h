#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/rank/PanelCellLadderRecordData.h"

/// The player's fights on the ladder. Every other row is lighter.
class PanelCellLadderRecordTable : public ListLayer<PanelCellLadderRecordData> {
public:
    void updateRecordList(const std::vector<engine::Ref<TAVBattleLog>>& battles) {
        showRecords(battles, NullRecord::IsARow);
        reloadFromTheTop();
    }
    void shadeRows() {
        for (int i = 0; i < m_cellGroup.getDataCount(); ++i) setHighlighted(i, i % 2 == 0);
    }
};
