/*
 * Sets up a popup with title and close button, and covers its content layer with a black one.
 */
#include "devtools/widget/TAVDemo1PopupView.h"

#include "game/data/style/CStyle.h"
#include "platform/engine/tree/ColorLayer.h"

// The negated constants name the options that are switched off.
TAVDemo1PopupView::TAVDemo1PopupView() : TAVBasePopupView(PopupType::Large, !HAS_TAB, !HAS_MONEY_BAR) {
    setTouchEnabled(true);
    setTitle("提示");
    setHasCloseButton(true);
    const engine::Size size = getContentLayer()->contentSize();
    getContentLayer()->addChild(engine::ColorLayer::create(CStyle::BLACK, size.width, size.height));
}
