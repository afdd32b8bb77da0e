/*
 * Confirms a sale with a toast and refreshes the bag in the open player views.
 */
#include "game/answers/response/TAVResponseSellItem.h"

#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseSellItem::toString() {
    return "SellItem " + TAVResponse::toString();
}

void TAVResponseSellItem::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseSellItem::execute() {
    log("ResponseSellItem::execute");
    if (toastFailure()) return;
    Toasts::showToastText("成功卖出!");
    // The reply brings no fields of its own, so the refresh gets nothing from it about the item
    // sold.
    for (auto* window : openViews<TAVPlayerView>()) window->refreshBagView();
}
