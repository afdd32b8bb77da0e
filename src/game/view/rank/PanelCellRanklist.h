#pragma once

#include "game/view/LayoutView.h"
#include "game/view/rank/RankRow.h"

class TAVLadder;

/// A row of the ladder's best.
class PanelCellRanklist : public LayoutView<PanelCellRanklist, RankRow> {
public:
    static constexpr const char* LAYOUT = "cellRanklist";
    static constexpr engine::Size ROW_SIZE{460, 112};
    static const LayoutBindings<PanelCellRanklist> s_bindings;

    void setLadderInfo(const TAVLadder* entry);

    void onLoadCompleted() override { setShown(m_damage, false); }
};
