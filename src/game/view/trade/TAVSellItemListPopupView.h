#pragma once

#include "game/data/item/TAVBag.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelSellItemBase;

/// Which of his things the player wants to sell.
class TAVSellItemListPopupView : public TAVBasePopupView {
public:
    static TAVSellItemListPopupView* create();
    TAVSellItemListPopupView();

    void refreshTableView(const TAVBag::ItemList& items);

private:
    engine::Weak<PanelSellItemBase> m_content;
};
