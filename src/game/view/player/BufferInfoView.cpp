#include "game/view/player/BufferInfoView.h"

#include "game/view/TAVViewHelper.h"

BufferInfoView* BufferInfoView::create() {
    return engine::createWithInit<BufferInfoView>();
}

BufferInfoView::BufferInfoView() : TAVBasePopupView(PopupType::Middle) {
    TAVViewHelper::addImageToCenter(getContentLayer(), "game/gui/panelResources/player/bufferInfo.png",
                                    {195, 198});
}
