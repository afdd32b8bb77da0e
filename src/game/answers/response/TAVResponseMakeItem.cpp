/*
 * Shows the server's text for an attempt to make an item, and after a success refreshes the make
 * page in the forge and player windows.
 */
#include "game/answers/response/TAVResponseMakeItem.h"

#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeView.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseMakeItem::toString() {
    return "MakeItem " + TAVResponse::toString();
}

void TAVResponseMakeItem::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseMakeItem::execute() {
    log("ResponseMakeItem::execute");
    // Success and failure both show the text, so it comes before the result is checked.
    Toasts::showToastText(rcText);
    if (hasFailed()) return;
    for (auto* forge : openViews<TAVForgeView>()) forge->refreshMake();
    for (auto* window : openViews<TAVPlayerView>()) window->refreshForgeView(PanelForgeItemInfo::Make);
}
