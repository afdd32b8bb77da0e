/*
 * Wraps PanelItemSearch in a popup by passing PagePopup the size and the title.
 */
#pragma once

#include "game/view/popup/PagePopup.h"
#include "game/view/trade/PanelItemSearch.h"

/// Searches the trade house.
class TAVItemSearchPopupView : public PagePopup<TAVItemSearchPopupView, PanelItemSearch> {
public:
    TAVItemSearchPopupView() : PagePopup(PopupType::Large, "商品搜索") {}
};
