/*
 * Shows a single picture in a popup with a title. The constructor does all the work, and half the
 * content layer's width and height gives the picture's centre.
 */
#include "game/view/player/TAVInterRestrictionView.h"

#include "game/view/widget/Pictures.h"

TAVInterRestrictionView* TAVInterRestrictionView::create() {
    return engine::createWithInit<TAVInterRestrictionView>();
}

TAVInterRestrictionView::TAVInterRestrictionView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("职业相克图");
    const engine::Size size = getContentLayer()->contentSize();
    Pictures::addImageToCenter(getContentLayer(), "game/gui/panelResources/bg/Inter-restriction.png",
                               {size.width / 2, size.height / 2});
}
