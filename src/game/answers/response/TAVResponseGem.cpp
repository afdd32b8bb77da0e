#include "game/answers/response/TAVResponseGem.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/RunningScene.h"

std::string TAVResponseGem::toString() {
    return RecordText("Gem " + TAVResponse::toString()).add("op", op);
}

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
