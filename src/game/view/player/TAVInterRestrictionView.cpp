#include "game/view/player/TAVInterRestrictionView.h"

#include "game/view/TAVViewHelper.h"

TAVInterRestrictionView* TAVInterRestrictionView::create() {
    return engine::createWithInit<TAVInterRestrictionView>();
}

TAVInterRestrictionView::TAVInterRestrictionView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("职业相克图");
    const engine::Size size = getContentLayer()->contentSize();
    TAVViewHelper::addImageToCenter(getContentLayer(), "game/gui/panelResources/bg/Inter-restriction.png",
                                    {size.width / 2, size.height / 2});
}
