#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/trade/TradedItemInfo.h"

class PanelCellPlayerItemTable;

/// Things from the bag to choose from, and all about the selected one.
class PanelSellItemBase : public LayoutView<PanelSellItemBase, TradedItemInfo>,
                          public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "sellItemBase";
    static const LayoutBindings<PanelSellItemBase> s_bindings;

    /// Selects the first one. Without any the popup closes.
    void refreshTableView(const TAVBag::ItemList& items);
    void setSelectIndex(int row);  ///< One that isn't there changes nothing.
    void refreshInfoView();

    void onLoadCompleted() override { initItemList(); }
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void initItemList();
    TAVPlayerItem* getSelectedItem() const;  ///< Null when there is nothing to sell.
    void onSellPressed();                    ///< Asks for how many, and for how much.

    engine::Weak<engine::Layer> m_listItem;
    engine::Weak<PanelCellPlayerItemTable> m_table;
};
