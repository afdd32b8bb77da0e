#pragma once

#include "game/view/LayoutView.h"

class TAVBattleLog;

/// A row of the player's fights on the ladder: who has challenged whom, and how it has ended.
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
