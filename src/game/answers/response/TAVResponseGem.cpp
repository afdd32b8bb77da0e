/*
 * Toasts the result of a gem operation and, after a success, refreshes the gems in the open forge
 * and player windows.
 */
#include "game/answers/response/TAVResponseGem.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeView.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"

std::string TAVResponseGem::toString() {
    return "Gem " + TAVResponse::toString();
}

void TAVResponseGem::parseDataBlock(QVDataBlock* in) {
    // The base class doesn't parse here, because op stands between type and rc. The reads must
    // keep this order.
    type = in->readShort();
    op = in->readSignedByte();
    rc = in->readShort();
    rcText = in->readString();
}

void TAVResponseGem::execute() {
    Toasts::showToastText(rcText);
    if (hasFailed()) return;
    for (auto* forge : openViews<TAVForgeView>()) forge->refreshGem();
    for (auto* window : openViews<TAVPlayerView>()) window->refreshForgeView(PanelForgeItemInfo::Gems);
}
