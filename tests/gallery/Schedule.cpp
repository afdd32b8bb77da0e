/*
 * Fills the schedule window with made-up targets, missions and activities, and makes a gallery
 * page of each state. open() sets up the missions, a player and the map, and puts the window up as
 * a popup. The pages then hand it data through its refresh calls or press its tabs by their text.
 * The window has to be open first, because both ways work on what it shows.
 */
#include "game/data/world/TAVActivity.h"
#include "game/data/world/TAVDailyTarget.h"
#include "game/view/popup/Popups.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/mission/TAVMissionManager.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

using engine::Ref;

ScheduleView* open() {
    // Mission 210 counts as done and 214 comes next, so the player stands at a known point of the
    // story.
    constexpr int32_t kMainMission = 214, kTheOneBefore = 210;
    TAVMissionManager::instance()->init();
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = 12;
    player->m_energy = 37;
    player->setNextMission(kMainMission);
    player->setMissionComplete(kTheOneBefore, true);
    enterMap(1009, {10, 10}, player);
    ScheduleView* schedule = ScheduleView::create();
    Popups::open(schedule);
    return schedule;
}

// The count to reach is fixed at 15, so a progress of 15 is a finished target and 3 an unfinished
// one. isTaken tells a collected reward from one still waiting.
Ref<TAVDailyTarget> target(int32_t id, const char* text, int32_t icon, int32_t progress, bool isTaken) {
    const auto target = engine::adopt(new TAVDailyTarget);
    target->id = id;
    target->text = text;
    target->icon = icon;
    target->targetCount = 15;
    target->rewardItemID = 50050;
    target->rewardItemCount = 12;
    target->rewardPoints = 12800;
    target->progress = progress;
    target->isGetReward = isTaken;
    return target;
}

Ref<TAVActivity> activity(const char* name, const char* date, const std::string& info, int8_t type) {
    const auto activity = engine::adopt(new TAVActivity);
    activity->name = name;
    activity->date = date;
    activity->info = info;
    activity->level = 20;
    activity->type = type;
    return activity;
}

void showActivities(const char* selected) {
    std::string story;
    // Twelve lines make this info far longer than the single sentences of the other activities.
    for (int i = 0; i < 12; ++i) story += "风把信吹进了晨风村的信箱，信封上没有名字。\n";
    ScheduleView* schedule = open();
    pressWhatSays("活动");
    schedule->refreshActivity({
        activity("丰收节", "周六、周日 10:00-22:00", story, 0),
        activity("风车下的礼物信", "一直都在", "念出来就有礼物。", TAVActivity::GiftCodes),
        activity("湖上的灯会", "12月31日晚上", "带上灯。", 0),
        activity("雪人比赛", "1月1日", "谁的最高？", 0),
        activity("星星糖浆节", "1月2日", "宠物都来。", 0),
    });
    // An entry can be pressed by its name only once the refresh has put it into the list.
    pressWhatSays(selected);
}

const GalleryPages kPages = {
    {"schedule-targets",
     [](engine::Scene*) {
         open()->refreshDailyTarget({
             target(1, "打赢战斗 {now}/{target}", 1, 15, false),
             target(2, "走过地图 {now}/{target}", 4, 3, false),
             target(3, "完成任务 {now}/{target}", 99, 15, true),
         });
     }},
    {"schedule-missions",
     [](engine::Scene*) {
         open();
         pressWhatSays("任务");
     }},
    {"schedule-dungeons",
     [](engine::Scene*) {
         open();
         pressWhatSays("副本 ");
     }},
    {"schedule-activities", [](engine::Scene*) { showActivities("丰收节"); }},
    {"schedule-gift-codes", [](engine::Scene*) { showActivities("风车下的礼物信"); }},
};

}  // namespace
