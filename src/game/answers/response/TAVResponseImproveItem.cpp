#include "game/answers/response/TAVResponseImproveItem.h"

#include "game/view/TAVViewHelper.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/RunningScene.h"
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
    TAVViewHelper::showToastText(rcText);
    if (hasFailed()) return;
    if (auto* scene = runningScene<TAVForgeScene>()) scene->refreshImprove();
    if (auto* scene = runningScene<TAVPlayerScene>()) scene->refreshForge(PanelForgeItemInfo::Improve);
}
