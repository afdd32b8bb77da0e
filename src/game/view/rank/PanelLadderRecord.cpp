/*
 * Lists past fights, padded with empty rows, and requests the record of the fight that the player
 * touches. The padding and the touch handler belong together: empty rows can be touched too, and
 * must not lead to a request.
 */
#include "game/view/rank/PanelLadderRecord.h"

#include <algorithm>

#include "game/net/requests/LadderRequests.h"
#include "game/view/rank/PanelCellLadderRecord.h"

const LayoutBindings<PanelLadderRecord> PanelLadderRecord::s_bindings = {
    member("tableLayer", &PanelLadderRecord::m_tableLayer),
};

void PanelLadderRecord::onLoadCompleted() {
    m_list = addListTo<PanelCellLadderRecordTable>(m_tableLayer, this);
}

void PanelLadderRecord::refreshLadderBattleLogView(std::vector<engine::Ref<TAVBattleLog>> battles) {
    constexpr size_t kFewestRows = 15;
    engine::log("cellCount=%zu", battles.size());
    // Works on the method's own copy. 4 fights become 15 rows, 11 of them null, while 20 fights
    // stay 20. `IsARow` keeps the null entries as rows.
    battles.resize(std::max(battles.size(), kFewestRows));
    if (m_list) m_list->showRecords(battles, NullRecord::IsARow);
}

void PanelLadderRecord::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellLadderRecordData*>(data);
    const TAVBattleLog* battle = row ? row->getBattleLog() : nullptr;
    if (!battle || battle->id == 0) return;
    engine::log("battleLogId=%d", battle->id);
    LadderRequests::sendGetBattleData(battle->id);
}
