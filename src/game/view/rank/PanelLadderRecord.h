#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"

class PanelCellLadderRecordTable;
class TAVBattleLog;

/// The page with the player's last fights on the ladder. A touch on a fight asks the server for its record,
/// to play it again.
class PanelLadderRecord : public LayoutView<PanelLadderRecord>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "ladderRecord";
    static const LayoutBindings<PanelLadderRecord> s_bindings;

    void refreshLadderBattleLogView(std::vector<engine::Ref<TAVBattleLog>> battles);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<PanelCellLadderRecordTable> m_list;
};
