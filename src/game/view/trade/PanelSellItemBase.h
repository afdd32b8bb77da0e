#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/trade/TradedItemInfo.h"

class PanelCellPlayerItemTable;

/// Items from the bag that the player can sell, and details of the selected item.
class PanelSellItemBase : public LayoutView<PanelSellItemBase, TradedItemInfo>,
                          public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "sellItemBase";
    static const LayoutBindings<PanelSellItemBase> s_bindings;

    /// Selects the first item. Without items the popup closes.
    void refreshTableView(const TAVBag::ItemList& items);
    void setSelectIndex(int row);  ///< An unknown row changes nothing.
    void refreshInfoView();

    void onLoadCompleted() override { initItemList(); }
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void initItemList();
    TAVPlayerItem* getSelectedItem() const;  ///< Null when there is nothing to sell.
    void onSellPressed();                    ///< Asks the player for the number of pieces and the price.

    engine::Weak<engine::Layer> m_listItem;
    engine::Weak<PanelCellPlayerItemTable> m_table;
};
