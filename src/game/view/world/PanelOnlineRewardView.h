#pragma once

#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"

class PanelOnlineRewardTable;

/// The page with all gifts for staying in the game.
class PanelOnlineRewardView : public LayoutView<PanelOnlineRewardView> {
public:
    static constexpr const char* LAYOUT = "onlineRewardView";
    static const LayoutBindings<PanelOnlineRewardView> s_bindings;

    void refreshListView(const TableRows<TAVOnlineReward>& rewards);
    void setOnlineInfoIndex(int currentRewardID);

    void onLoadCompleted() override;  ///< Lists the gifts of the game's table.

private:
    engine::Weak<engine::Layer> m_listLayer;
    engine::Weak<PanelOnlineRewardTable> m_list;
};
