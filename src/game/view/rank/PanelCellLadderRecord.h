#pragma once

#include "game/data/battle/TAVBattleLog.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the player's fights on the ladder. It says who challenged whom, and who won.
class PanelCellLadderRecord : public LayoutView<PanelCellLadderRecord> {
public:
    static constexpr const char* LAYOUT = "cellLadderRecord";
    static constexpr engine::Size ROW_SIZE{449, 43};
    static const LayoutBindings<PanelCellLadderRecord> s_bindings;

    void setBattleLogInfo(const TAVBattleLog* battle);  ///< Null for an empty row.
    void setHighlighted(bool isHighlighted);

private:
    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Label> m_text;
};

class PanelCellLadderRecordData : public ViewCellData<PanelCellLadderRecord> {
public:
    explicit PanelCellLadderRecordData(TAVBattleLog* battle) : m_battle(battle) {}

    TAVBattleLog* getBattleLog() const { return m_battle; }  ///< Null in an empty row.

private:
    void fill(PanelCellLadderRecord* view) override { view->setBattleLogInfo(m_battle); }

    engine::Ref<TAVBattleLog> m_battle;
};

/// Every other row is lighter.
class PanelCellLadderRecordTable : public ListLayer<PanelCellLadderRecordData> {
public:
    PanelCellLadderRecordTable() { lightEveryOtherRow(); }
};
