#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/PanelBase.h"

class PanelCellTradeGoodTable;
class PanelTradeItemInfo;
class TAVTradeGood;

/// The base of both pages of the trade house: a list of goods, and details of the selected good.
class TradePage : public PanelBase, public QVCellDataGroupListener {
public:
    void setSelectIndex(int row);  ///< An unknown row changes nothing.

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

protected:
    void addList(const engine::Layer* area);  ///< Adds the list, which covers this area.
    PanelTradeItemInfo* itemInfo();           ///< Made when it is first asked for.
    virtual void showGood(TAVTradeGood* good) = 0;
    void selectNothing();

    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<PanelCellTradeGoodTable> m_table;

private:
    engine::Weak<PanelTradeItemInfo> m_itemInfo;
};
