/*
 * Drives the schedule window inside a running game: a reward for the fights of a day, the
 * missions, the length of the mission list and the gift codes. Each game test first enters with a
 * prepared player, then opens the window over the world scene and works it by the texts on the
 * screen. Since answers come later, the tests wait for a text before they go on to the next step.
 */
#include "game/view/schedule/ScheduleView.h"

#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/ScheduleRequests.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/schedule/PanelCellMission.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/Sprite.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "tests/support/InTheGame.h"

namespace {

class Schedule : public InTheGame {
protected:
    // The world scene has to be running already, so enter comes before this. The frame gives the
    // new window a chance to be laid out before a test looks at it.
    static ScheduleView* open() {
        auto* schedule = ScheduleView::create();
        runningScene<TAVWorldScene>()->addChild(schedule);
        engine::TestDriver::frame();
        return schedule;
    }
};

}  // namespace

TEST_F(Schedule, RewardsTheDaysTargets) {
    enter([](services::Player& player) {
        // Three fights won today meet the target of 3 and leave the one of 15 open, so a single
        // reward can be taken.
        player.part<services::DaysWork>() = {.day = services::today(), .fightsWon = 3};
        player.items.clear();
    });
    open();
    Screen::waitFor("打赢战斗 3/3");
    EXPECT_TRUE(Screen::shows("打赢战斗 3/15")) << Screen::texts();
    Screen::press("领取");
    Screen::waitFor("操作成功!");
    ASSERT_TRUE(Screen::foremost<ItemGetPopup>());
    Screen::foremost<ItemGetPopup>()->onClose();
    // The popup is closed first; only then can the window behind it be watched until its button
    // has gone.
    Screen::waitUntil([] { return !Screen::shows("领取"); }, "the mark in place of the button");
    EXPECT_TRUE(Screen::shows("打赢战斗 3/3"));
}

TEST_F(Schedule, OpensWhereAMissionLeadsAndTellsOfIt) {
    enter([](services::Player& player) {
        constexpr int32_t kCaveMission = 652;
        player.level = 12;
        constexpr int32_t kSideMission = 2;
        player.nextMission = kCaveMission;
        player.missions = {{.id = kCaveMission}, {.id = kSideMission}};
    });
    const ScheduleView* schedule = open();
    EXPECT_TRUE(Screen::shows("蘑菇洞")) << Screen::texts();
    const engine::Sprite* mark = schedule->getFrame()->getFlash(2);
    // The title is looked up with its trailing space, which belongs to it.
    const engine::Button* tab = schedule->getFrame()->getTabContainer()->getTabButton("副本 ");
    EXPECT_TRUE(mark->isVisible());
    // The mark's own origin is turned into world coordinates, as the tab is asked about a point of
    // the screen. This proves that the mark sits on this tab and not on a neighbour.
    EXPECT_TRUE(tab->isWithinReach(mark->toWorldSpace({})));

    Screen::press("任务");
    EXPECT_TRUE(Screen::shows("[主线]红叶林 · " + TAVMissionManager::getNPCName(269))) << Screen::texts();
    EXPECT_TRUE(Screen::showsPart("[支线]晨风村 · "));
    Screen::press("洞里的喷嚏");
    ASSERT_TRUE(Screen::foremost<TAVMissionInfoPopupView>());
}

TEST_F(Schedule, ListsAtMostTwentyFiveMissions) {
    auto* list = createList<PanelCellMissionTable>({0, 0, 390, 500});
    // All thirty entries have the same id and still fill 25 rows, so duplicates aren't merged.
    // Index 24 is the last row, and 25 must give nothing.
    list->updateMissionList(std::vector<int32_t>(30, 650));
    EXPECT_TRUE(list->getDataByIndex(24));
    EXPECT_FALSE(list->getDataByIndex(25));
}

TEST_F(Schedule, TakesGiftCodesOnce) {
    constexpr const char* kLetters = "风车下的礼物信";
    enter();
    open();
    Screen::press("活动");
    Screen::waitFor(kLetters);
    Screen::press("丰收节");
    EXPECT_FALSE(Screen::shows("兑换")) << "only one of them takes codes";
    // Asking for the activities again brings a new list while the second entry is selected, which
    // must not stay so.
    ScheduleRequests::sendBrowseActivity();
    Screen::waitFor("兑换");  // a new list begins with its first one
    Screen::press("兑换");
    Screen::waitFor("请输入兑换码");

    Screen::foremost<engine::EditBox>()->setText("WINDMILL");
    Screen::press("兑换");
    Screen::waitForPart("3级VIP。");
    EXPECT_EQ(CWorld::instance()->getMyPlayerData()->getRealVipLevel(), 3);
    // The code is still in the box, so this press sends it once more and gets the refusal.
    Screen::press("兑换");
    Screen::waitFor("这个兑换码你已经用过了。");
}
