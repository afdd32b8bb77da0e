#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/trade/PanelCellTradeGoodData.h"

/// Goods of the trade house in two columns. The list keeps them.
class PanelCellTradeGoodTable : public ListLayer<PanelCellTradeGoodData> {
public:
    PanelCellTradeGoodTable() : ListLayer(2) {}

    /// In place of those before, from the first one on.
    void updateSellTradeGoodList(const std::vector<engine::Ref<TAVTradeGood>>& goods, TradeType type);
    /// At the end. To add several, reload with the last one, or afterwards.
    void appendTradeGoodData(TAVTradeGood* good, TradeType type, bool reload);
    void clearAllData() { m_cellGroup.clearAllData(); }

    void stopScrolling();  ///< At once, however hard it was thrown.
};
