#include "game/view/trade/PanelCellTradeGoodTable.h"

#include "platform/engine/base/Log.h"

void PanelCellTradeGoodTable::updateSellTradeGoodList(const std::vector<engine::Ref<TAVTradeGood>>& goods,
                                                      TradeType type) {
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

void PanelCellTradeGoodTable::scrollToTop() {
    if (table()) table()->setContentOffset(table()->minOffset());
}

void PanelCellTradeGoodTable::scrollToFormerEnd() {
    constexpr float kHeightOfPage = 135;
    if (!table()) return;
    const engine::Point end = table()->maxOffset();
    const engine::Point place{end.x, end.y - kHeightOfPage};
    if (place.y > table()->minOffset().y) table()->setContentOffset(place);
}

void PanelCellTradeGoodTable::stopScrolling() {
    if (table()) table()->stopScrolling();
}
