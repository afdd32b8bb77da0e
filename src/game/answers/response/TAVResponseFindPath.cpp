/*
 * Continues or ends the search for a path: a route goes to FindPathMgr, while a failure or an
 * empty route ends the search with a toast.
 */
#include "game/answers/response/TAVResponseFindPath.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/widget/Toasts.h"
#include "game/world/FindPathMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseFindPath::toString() {
    return "FindPath " + TAVResponse::toString();
}

void TAVResponseFindPath::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    in->readIntList(mapList);
}

void TAVResponseFindPath::execute() {
    log("ResponseFindPath::execute");
    FindPathMgr* finder = FindPathMgr::instance();
    if (hasFailed()) {
        finder->endFindPath();
        Toasts::showToastText(rcText);
    } else if (mapList.empty()) {
        Toasts::showToastText("寻不到路...");
        finder->endFindPath();
    } else {
        // The route is set before the jump, so that it is in place when the jump starts. The toast
        // appears only if jumpMapFindPath returns true.
        finder->setMapRoute(mapList);
        if (finder->jumpMapFindPath()) Toasts::showToastText("开始寻路");
    }
}
