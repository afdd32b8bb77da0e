/*
 * Turns on the notices of the shared TAVNotificationMgr, sets the time to the online reward and
 * shows the notification panel, once with time left and once with none.
 */
#include "game/view/notification/NotificationPanel.h"
#include "game/world/TAVNotificationMgr.h"
#include "tests/gallery/Gallery.h"

namespace {

void showAllNotices(engine::Scene* stage, int secondsToReward) {
    TAVNotificationMgr* notices = TAVNotificationMgr::instance();
    for (int type = 0; type < TAVNotificationMgr::TYPES; ++type) notices->show(type, true);
    // 754 seconds are 12 minutes and 34 seconds.
    notices->setNewOnlienReward(secondsToReward, 1);
    NotificationPanel* panel = NotificationPanel::createView();
    panel->updateTips(TAVNotificationMgr::LoginReward, true);
    stage->addChild(panel);
}

const GalleryPages kPages = {
    {"notices", [](engine::Scene* stage) { showAllNotices(stage, 754); }},
    {"notices-ready", [](engine::Scene* stage) { showAllNotices(stage, 0); }},
};

}  // namespace
