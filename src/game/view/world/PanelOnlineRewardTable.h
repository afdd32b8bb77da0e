#pragma once

#include "game/data/tables/TableRows.h"
#include "game/view/list/ListLayer.h"

class PanelOnlineRewardData;

/// The gifts for staying in the game, in the order in which they come.
class PanelOnlineRewardTable : public ListLayer<PanelOnlineRewardData> {
public:
    void updateCellList(const TableRows<TAVOnlineReward>& rewards);
    /// Those before it are taken. One far down the list scrolls into sight.
    void setOnlineInfoIndex(int currentRewardID);
};
