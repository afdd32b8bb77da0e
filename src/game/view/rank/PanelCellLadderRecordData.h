#pragma once

#include "game/data/battle/TAVBattleLog.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/PanelCellLadderRecord.h"

/// A fight in the list of the player's, or an empty row.
class PanelCellLadderRecordData : public ViewCellData<PanelCellLadderRecord> {
public:
    explicit PanelCellLadderRecordData(TAVBattleLog* battle) : m_battle(battle) {}

    TAVBattleLog* getBattleLog() const { return m_battle; }  ///< Null in an empty row.

private:
    void fill(PanelCellLadderRecord* view) override { view->setBattleLogInfo(m_battle); }

    engine::Ref<TAVBattleLog> m_battle;
};
