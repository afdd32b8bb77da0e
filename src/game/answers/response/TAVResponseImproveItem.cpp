/*
 * Shows the server's text for an attempt to improve an item, and after a success refreshes the
 * improve page in the forge and player windows.
 */
#include "game/answers/response/TAVResponseImproveItem.h"

#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeView.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseImproveItem::toString() {
    return "ImproveItem " + TAVResponse::toString();
}

void TAVResponseImproveItem::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseImproveItem::execute() {
    log("ResponseImproveItem::execute");
    // The text is shown for a success as well as a failure, so this comes before the check of the
    // result.
    Toasts::showToastText(rcText);
    if (hasFailed()) return;
    for (auto* forge : openViews<TAVForgeView>()) forge->refreshImprove();
    for (auto* window : openViews<TAVPlayerView>()) window->refreshForgeView(PanelForgeItemInfo::Improve);
}
