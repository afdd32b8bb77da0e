/*
 * Reports what became of an operation on gems and redraws the gem views. The server's text is
 * shown in any case; after a success, the forge scene or the forge panel of the player scene is
 * refreshed, whichever is running.
 */
#include "game/net/response/TAVResponseGem.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVForgeScene.h"
#include "game/scene/TAVPlayerScene.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/forge/PanelForgeItemInfo.h"

std::string TAVResponseGem::toString() {
    return RecordText("Gem " + TAVResponse::toString()).add("op", op);
}

// The header is read here and not by the base class, because `op` stands between `type` and `rc`.
// Reading in another order would shift every later field.
void TAVResponseGem::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readSignedByte();
    rc = in->readShort();
    rcText = in->readString();
}

void TAVResponseGem::execute() {
    TAVViewHelper::showToastText(rcText);
    if (hasFailed()) return;
    if (auto* scene = runningScene<TAVForgeScene>()) scene->refreshGem();
    if (auto* scene = runningScene<TAVPlayerScene>()) scene->refreshForge(PanelForgeItemInfo::Gems);
}
