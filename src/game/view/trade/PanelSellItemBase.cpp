/*
 * Lists bag items and shows details of the selected one. A new list and a tap both lead to
 * setSelectIndex, which marks the row in the table and then redraws the details. The table alone
 * holds the selection, so the details and the sell button both ask it for the item.
 */
#include "game/view/trade/PanelSellItemBase.h"

#include "game/data/item/TAVItem.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/trade/TAVSellItemPopupView.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelSellItemBase> PanelSellItemBase::s_bindings = {
    member("iconLayer", &PanelSellItemBase::m_iconLayer),
    member("equipinfoLayer", &PanelSellItemBase::m_equipinfoLayer),
    member("listItem", &PanelSellItemBase::m_listItem),
    member("levelLabel", &PanelSellItemBase::m_levelLabel),
    member("nameLabel", &PanelSellItemBase::m_nameLabel),
    member("itemType", &PanelSellItemBase::m_itemType),
    member("itemInfo", &PanelSellItemBase::m_itemInfo),
    member("attrInfo", &PanelSellItemBase::m_attrInfo),
    member("intensifyAttr", &PanelSellItemBase::m_intensifyAttr),
    handler("onSellPressed", &PanelSellItemBase::onSellPressed),
};

void PanelSellItemBase::initItemList() {
    if (!m_listItem) return engine::log("PanelSellItemBase::initItemList, the layout has no listItem");
    m_table = addListTo<PanelCellPlayerItemTable>(m_listItem, this);
}

void PanelSellItemBase::refreshTableView(const TAVBag::ItemList& items) {
    if (items.empty()) {
        Toasts::showToastText("没有相关物品");
        // Closing here means that the code below has at least one item to select.
        return TAVBasePopupView::removeAround(this);
    }
    if (m_table) m_table->updatePlayerItemList({items.begin(), items.end()});
    setSelectIndex(0);
}

void PanelSellItemBase::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void PanelSellItemBase::setSelectIndex(int row) {
    if (!m_table || !m_table->getDataByIndex(row)) return;
    // Must come before refreshInfoView, which reads the selected row back from the table.
    m_table->select(row);
    refreshInfoView();
}

TAVPlayerItem* PanelSellItemBase::getSelectedItem() const {
    const PanelCellPlayerItemData* row = m_table ? m_table->getSelectedData() : nullptr;
    return row ? row->getPlayerItem() : nullptr;
}

void PanelSellItemBase::refreshInfoView() {
    const TAVPlayerItem* selected = getSelectedItem();
    const TAVItem* item = selected ? selected->getItem() : nullptr;
    // Shown with a count of 1, because the number of pieces is asked for later. If the item's data
    // is missing, the details stay as they were.
    if (item && !item->isMissing) showItem(*item, 1, selected->improveLevel);
}

void PanelSellItemBase::onSellPressed() {
    const TAVPlayerItem* selected = getSelectedItem();
    if (!selected) return;
    TAVSellItemPopupView* popup = TAVSellItemPopupView::create();
    // The popup notes just the slot and the ID of the item for its request, so it no longer needs
    // this list once it is filled.
    popup->refreshByItem(selected);
    Popups::open(popup);
    TAVBasePopupView::removeAround(this);
}
