#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"

class PanelCellRanklistTable;
class TAVLadder;

/// The page with the best players of the ladder. A touch on a row shows the pets of that player.
class PanelRanklistBase : public LayoutView<PanelRanklistBase>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "ranklist";
    static const LayoutBindings<PanelRanklistBase> s_bindings;

    /// `resetTime` is the time of the ladder's next reset, in seconds since 1970.
    void refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& entries, int ownRank, int resetTime);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void setRankInfo(int ownRank, int resetTime);

    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Label> m_ownRank;
    engine::Weak<engine::Label> m_resetDate;

    engine::Weak<PanelCellRanklistTable> m_list;
};
