#pragma once

#include "game/view/popup/PagePopup.h"
#include "game/view/trade/PanelSellItemBase.h"

/// Lets the player choose the item that he wants to sell.
class TAVSellItemListPopupView : public PagePopup<TAVSellItemListPopupView, PanelSellItemBase> {
public:
    TAVSellItemListPopupView() : PagePopup(PopupType::Large, "") {}

    void refreshTableView(const TAVBag::ItemList& items) { getPage()->refreshTableView(items); }
};
