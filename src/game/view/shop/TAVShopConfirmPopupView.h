#pragma once

#include "game/view/popup/PagePopup.h"
#include "game/view/shop/PanelShopConfirm.h"

/// Asks whether the player really wants to buy.
class TAVShopConfirmPopupView : public PagePopup<TAVShopConfirmPopupView, PanelShopConfirm> {
public:
    TAVShopConfirmPopupView() : PagePopup(PopupType::Middle, "提示") {}

    void setShopItemInfo(const TAVShopItem* offer, int count) { getPage()->setViewByShopItem(offer, count); }
    void setListener(ShopConfirmListener* listener) { getPage()->setListener(listener); }  ///< Not kept.
};
