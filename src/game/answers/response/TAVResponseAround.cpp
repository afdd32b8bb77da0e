/*
 * Reads the list of players nearby and shows it in a new view on top of the world scene. A failed
 * answer is only toasted.
 */
#include "game/answers/response/TAVResponseAround.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/world/NearbyView.h"
#include "game/view/world/TAVWorldScene.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseAround::toString() {
    return "Around " + TAVResponse::toString();
}

void TAVResponseAround::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    aroundList = in->readObjectList<TAVAroundInfo>();
}

void TAVResponseAround::execute() {
    log("ResponseAround::execute");
    if (toastFailure()) return;
    // The view is made only while the world scene is running. In another scene the list is dropped
    // without a word.
    auto* scene = runningScene<TAVWorldScene>();
    NearbyView* view = scene ? NearbyView::create() : nullptr;
    if (!view) return;
    view->setNearbyPlayerList(aroundList);
    scene->addChild(view);
}
