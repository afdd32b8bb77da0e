/*
 * Shows the online reward cell under two names, and the daily targets with two made-up entries.
 */
#include "devtools/screen/OnlineRewardTest.h"

#include "game/data/world/TAVDailyTarget.h"
#include "game/view/schedule/TargetView.h"
#include "game/view/world/PanelCellOnlineReward.h"

namespace {

// Returns a counted reference, so the target lives as long as someone holds it. Only the points
// and the state differ between targets; the id is 312 for both.
engine::Ref<TAVDailyTarget> makeTarget(int32_t points, bool isDone) {
    const engine::Ref<TAVDailyTarget> target = engine::adopt(new TAVDailyTarget);
    target->id = 312;
    target->text = "sdsadsad";
    target->rewardItemID = 68040101;
    target->rewardItemCount = 2;
    target->rewardPoints = points;
    target->isGetReward = isDone;
    return target;
}

void showTargets(TargetView* view) {
    constexpr bool kDone = true;
    // Covers both states: 10000 points not yet collected, and 15000 already collected.
    view->refreshListView({makeTarget(10000, !kDone), makeTarget(15000, kDone)});
}

}  // namespace

OnlineRewardTest::OnlineRewardTest() {
    createTestMenu({
        opensOnScene<PanelCellOnlineReward>("onlineRewardView"),
        opensOnScene<PanelCellOnlineReward>("cellOnlineRewardView"),
        opensOnScene<TargetView>("DailyTargetView", showTargets),
    });
}
