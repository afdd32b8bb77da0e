#include "game/answers/response/TAVResponseMakeItem.h"

#include "game/view/TAVViewHelper.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/RunningScene.h"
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
    TAVViewHelper::showToastText(rcText);
    if (hasFailed()) return;
    if (auto* scene = runningScene<TAVForgeScene>()) scene->refreshMake();
    if (auto* scene = runningScene<TAVPlayerScene>()) scene->refreshForge(PanelForgeItemInfo::Make);
}
