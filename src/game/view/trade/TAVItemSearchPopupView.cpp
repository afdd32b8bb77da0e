/*
 * Creates the large popup for the search and places a new PanelItemSearch in its content layer.
 */
#include "game/view/trade/TAVItemSearchPopupView.h"

#include "game/view/trade/PanelItemSearch.h"

TAVItemSearchPopupView* TAVItemSearchPopupView::create() {
    return engine::createWithInit<TAVItemSearchPopupView>();
}

TAVItemSearchPopupView::TAVItemSearchPopupView() : TAVBasePopupView(PopupType::Large) {
    setTitle("商品搜索");
    getContentLayer()->addChild(PanelItemSearch::createView());
}
