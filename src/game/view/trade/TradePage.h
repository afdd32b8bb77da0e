#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/PanelBase.h"

class PanelCellTradeGoodTable;
class PanelTradeItemInfo;
class TAVTradeGood;

/// What both pages of the trade house share: a list of goods, and the selected one with what can be done.
class TradePage : public PanelBase, public QVCellDataGroupListener {
public:
    void setSelectIndex(int row);  ///< One that isn't there changes nothing.

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

protected:
    void addList(const engine::Layer* area);  ///< In its place, over the whole of it.
    PanelTradeItemInfo* itemInfo();           ///< Made when it is first asked for.
    virtual void showGood(TAVTradeGood* good) = 0;
    void selectNothing();

    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<PanelCellTradeGoodTable> m_table;

private:
    engine::Weak<PanelTradeItemInfo> m_itemInfo;
};
