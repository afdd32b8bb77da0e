/*
 * Places a PanelSellItemPopup in a middle-sized popup with a money bar and no tab, and passes the
 * item on to it.
 */
#include "game/view/trade/TAVSellItemPopupView.h"

#include "game/view/trade/PanelSellItemPopup.h"

TAVSellItemPopupView* TAVSellItemPopupView::create() {
    return engine::createWithInit<TAVSellItemPopupView>();
}

TAVSellItemPopupView::TAVSellItemPopupView()
    : TAVBasePopupView(PopupType::Middle, !HAS_TAB, HAS_MONEY_BAR),
      m_content(PanelSellItemPopup::createView()) {
    setTitle("寄卖");
    if (m_content) getContentLayer()->addChild(m_content);
}

void TAVSellItemPopupView::refreshByItem(const TAVPlayerItem* item) {
    if (m_content) m_content->refreshByItem(item);
}
