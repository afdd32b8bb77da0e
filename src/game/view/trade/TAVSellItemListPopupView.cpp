/*
 * Places a PanelSellItemBase in a large popup and passes the items on to it. Without that view, a
 * refresh does nothing.
 */
#include "game/view/trade/TAVSellItemListPopupView.h"

#include "game/view/trade/PanelSellItemBase.h"

TAVSellItemListPopupView* TAVSellItemListPopupView::create() {
    return engine::createWithInit<TAVSellItemListPopupView>();
}

TAVSellItemListPopupView::TAVSellItemListPopupView()
    : TAVBasePopupView(PopupType::Large), m_content(PanelSellItemBase::createView()) {
    if (m_content) getContentLayer()->addChild(m_content);
}

void TAVSellItemListPopupView::refreshTableView(const TAVBag::ItemList& items) {
    if (m_content) m_content->refreshTableView(items);
}
