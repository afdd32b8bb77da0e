/*
 * Pairs one good with the trade type it is listed under and hands both to the cell view when the
 * list fills it. The row holds its own reference to the good.
 */
#pragma once

#include "game/data/item/TAVTradeGood.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/trade/PanelCellTradeGood.h"

/// A good in a list.
class PanelCellTradeGoodData : public ViewCellData<PanelCellTradeGood> {
public:
    PanelCellTradeGoodData(TAVTradeGood* good, TradeType type) : m_good(good), m_tradeType(type) {}

    TAVTradeGood* getTradeGood() const { return m_good; }
    // Needs a good. appendTradeGoodData refuses null before it makes a row.
    int32_t getID() const { return m_good->m_id; }
    void setTradeGood(TAVTradeGood* good) { m_good = good; }
    TradeType gettradeType() const { return m_tradeType; }
    void settradeType(TradeType type) { m_tradeType = type; }

private:
    void fill(PanelCellTradeGood* view) override { view->setTradeGood(m_good, m_tradeType); }

    engine::Ref<TAVTradeGood> m_good;
    TradeType m_tradeType;
};
