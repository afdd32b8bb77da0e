/*
 * Shows one fixed picture in a middle-sized popup. Nothing in it depends on the buffs that are
 * active.
 */
#include "game/view/player/BufferInfoView.h"

#include "game/view/widget/Pictures.h"

BufferInfoView* BufferInfoView::create() {
    return engine::createWithInit<BufferInfoView>();
}

BufferInfoView::BufferInfoView() : TAVBasePopupView(PopupType::Middle) {
    constexpr engine::Point kMiddle{195, 198};
    Pictures::addImageToCenter(getContentLayer(), "game/gui/panelResources/player/bufferInfo.png", kMiddle);
}
