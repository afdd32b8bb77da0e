/*
 * Fills a table with ten invented activities, and opens the activity panel without data. Both go
 * on the scene itself, so they stay when another entry is opened.
 */
#include "devtools/screen/ScheduleTest.h"

#include <vector>

#include "game/data/world/TAVActivity.h"
#include "game/view/schedule/PanelActivity.h"
#include "game/view/schedule/PanelCellActivity.h"

ScheduleTest::ScheduleTest() {
    const auto showActivities = [this](PanelCellActivityTable* table) {
        std::vector<engine::Ref<TAVActivity>> activities;
        for (int i = 1; i <= 10; i++) {
            const engine::Ref<TAVActivity> activity = engine::adopt(new TAVActivity);
            activity->id = i;
            activity->name = engine::formatted("Name %d", i);
            activity->info = engine::formatted("activity info %d", i);
            activities.push_back(activity);
        }
        // The scene is the table's listener, which is why the function captures this. It is set
        // before the rows arrive.
        table->setListener(this);
        table->updateCellActivityList(activities);
    };
    createTestMenu({
        opensListOnScene<PanelCellActivityTable>("testCellActivity", showActivities, {0, 0, 460, 300}),
        opensOnScene<PanelActivity>("testActivityView"),
    });
}
