/*
 * Reads the list of activities and hands it to each open ScheduleView. If none is open, the list
 * is dropped.
 */
#include "game/answers/response/TAVResponseBrowseActivity.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/schedule/ScheduleView.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBrowseActivity::toString() {
    return RecordText("BrowseActivity " + TAVResponse::toString())
        .add("activitySize", activityList.size())
        .addEach("activityList[i]", activityList);
}

void TAVResponseBrowseActivity::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // After a failure the list isn't read and stays empty, and execute refreshes the open
    // schedules with that empty list.
    if (!hasFailed()) activityList = in->readObjectList<TAVActivity>();
}

void TAVResponseBrowseActivity::execute() {
    log("ResponseBrowseActivity::execute");
    for (auto* schedule : openViews<ScheduleView>()) schedule->refreshActivity(activityList);
}
