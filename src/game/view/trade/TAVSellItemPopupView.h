/*
 * Declares the popup around PanelSellItemPopup, which does the asking and sending; the popup just
 * forwards the item.
 */
#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelSellItemPopup;
class TAVPlayerItem;

/// Puts a thing up for sale.
class TAVSellItemPopupView : public TAVBasePopupView {
public:
    static TAVSellItemPopupView* create();
    TAVSellItemPopupView();

    void refreshByItem(const TAVPlayerItem* item);

private:
    engine::Weak<PanelSellItemPopup> m_content;
};
