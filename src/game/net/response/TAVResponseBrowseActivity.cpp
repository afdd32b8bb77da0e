/*
 * Reads the list of activities from a reply and shows it in the world scene. In any other scene
 * `execute` changes nothing, since `runningScene` then gives null.
 */
#include "game/net/response/TAVResponseBrowseActivity.h"

#include "engine/util/QVDataBlock.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVWorldScene.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBrowseActivity::toString() {
    return "BrowseActivity " + TAVResponse::toString();
}

void TAVResponseBrowseActivity::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // The list is read only from a successful reply, after the common part that the base class
    // reads.
    if (!hasFailed()) activityList = in->readObjectList<TAVActivity>();
}

void TAVResponseBrowseActivity::execute() {
    log("ResponseBrowseActivity::execute");
    if (auto* scene = runningScene<TAVWorldScene>()) scene->refreshActivity(activityList);
}
