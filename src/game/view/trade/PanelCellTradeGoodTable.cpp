/*
 * Fills the list of goods, either replacing the rows at once or adding one at the end, and can
 * halt its scrolling.
 */
#include "game/view/trade/PanelCellTradeGoodTable.h"

#include "platform/engine/base/Log.h"

void PanelCellTradeGoodTable::updateSellTradeGoodList(const std::vector<engine::Ref<TAVTradeGood>>& goods,
                                                      TradeType type) {
    // Null entries are left out, just as appendTradeGoodData refuses them.
    showRecords(goods, NullRecord::IsLeftOut, type);
}

void PanelCellTradeGoodTable::appendTradeGoodData(TAVTradeGood* good, TradeType type, bool reload) {
    if (!good) {
        engine::log("PanelCellTradeGoodTable::appendTradeGoodData, there is no good");
        return;
    }
    m_cellGroup.addData(engine::adopt(new PanelCellTradeGoodData(good, type)));
    if (reload) reloadData();
}

void PanelCellTradeGoodTable::stopScrolling() {
    if (table()) table()->stopScrolling();
}
