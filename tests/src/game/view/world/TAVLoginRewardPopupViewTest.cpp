/*
 * Tests the window for signing in, both in the running game and on its table of days alone. In the
 * game, the days already signed are put into the player's record before entering; they decide
 * whether the window opens by itself or has to be fetched through its notice. The last test needs
 * no window and feeds made-up months straight to the table.
 */
#include "game/view/world/TAVLoginRewardPopupView.h"

#include <gmock/gmock.h>

#include "game/net/requests/LoginRequests.h"
#include "game/view/notification/NotificationPanel.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/world/PanelLoginRewardItemIcon.h"
#include "game/view/world/TAVLoginRewardInfoPopupView.h"
#include "game/world/CWorld.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/GiftsTaken.h"
#include "tests/support/InTheGame.h"
#include "tests/support/LocalDays.h"

using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;

namespace {

class SignIn : public InTheGame {
protected:
    static void enterWith(const std::vector<int32_t>& signIns) {
        enter([&](services::Player& player) {
            player.level = 5;
            player.part<services::GiftsTaken>().signIns = signIns;
        });
    }
    // The last two digits are the day of the month. On the first it takes the day after, otherwise
    // the day before: 01 gives 02 and 17 gives 16, so the result never leaves the month.
    static int32_t anotherDay() {  // of this month
        const int32_t today = services::today();
        return today % 100 == 1 ? today + 1 : today - 1;
    }
    static TAVLoginRewardPopupView* window() { return Screen::foremost<TAVLoginRewardPopupView>(); }
    static void pressNotice() {
        waitForServers();
        // The notice for signing in is the second button, and at() throws if the panel has fewer
        // than two.
        engine::TestDriver::tap(shown<engine::Button>(Screen::foremost<NotificationPanel>()).at(1));
        engine::TestDriver::frame();
    }
};

std::vector<int> statesOf(const PanelLoginRewardItemIconTable& days) {
    std::vector<int> states;
    // The number of states found so far is the next index, and the first index without a day ends
    // the loop.
    while (const auto* day = days.getDataByIndex(static_cast<int>(states.size())))
        states.push_back(day->getloginState());
    return states;
}

}  // namespace

TEST_F(SignIn, OpensOnceADayAndBringsTheNextGift) {
    enterWith({anotherDay()});
    Screen::waitFor("本月累计签到1次");
    Screen::press("签到领奖");
    Screen::waitFor("本月累计签到2次");
    EXPECT_THAT(shownTexts(window()), Not(Contains("签到领奖")));

    // Entering again with today already signed keeps the window shut, yet the notice still opens
    // it, without the button.
    enterWith({anotherDay(), services::today()});
    EXPECT_FALSE(window());
    pressNotice();
    EXPECT_THAT(shownTexts(window()), AllOf(Contains("本月累计签到2次"), Not(Contains("签到领奖"))));
}

TEST_F(SignIn, IsOpenAgainAfterMidnight) {
    const LocalDays days;
    enterWith({services::today()});
    days.passMidnight();
    // Midnight alone changes nothing on this side; the update is requested, and the test waits
    // until the gift no longer counts as taken.
    LoginRequests::sendWorldUpdate();
    Screen::waitUntil([] { return !CWorld::instance()->getHasCheckInReward(); }, "the new day");
    pressNotice();
    Screen::press("签到领奖");
    Screen::waitFor("获得物品");
}

TEST_F(SignIn, ShowsTheGiftInFrontOfTheWindow) {
    enterWith({});
    Screen::press("签到领奖");
    Screen::waitFor("获得物品");
    EXPECT_EQ(Screen::foremost<TAVBasePopupView>(), Screen::foremost<ItemGetPopup>());
}

TEST_F(SignIn, TellsOfOneGift) {
    enterWith({services::today()});
    pressNotice();
    // An index past the end of the month must be ignored instead of opening an empty window.
    window()->setSelectIndex(40, false);
    EXPECT_FALSE(Screen::foremost<TAVLoginRewardInfoPopupView>()) << "no month is so long";
    window()->setSelectIndex(0, true);
    engine::TestDriver::frames(20);
    EXPECT_THAT(shownTexts(Screen::foremost<TAVLoginRewardInfoPopupView>()),
                AllOf(Contains("今日登录奖励详情"), Contains("数量:10")));
    Screen::press("确定");
    EXPECT_FALSE(Screen::foremost<TAVLoginRewardInfoPopupView>());
    EXPECT_TRUE(window());
}

TEST_F(SignIn, MarksWhatIsTakenAndWhatIsNext) {
    TableRows<TAVLoginReward> month;
    for (int8_t day = 1; day <= 4; ++day) {
        month.push_back(engine::adopt(new TAVLoginReward));
        month.back()->day = day;
    }
    const auto days = engine::adopt(new PanelLoginRewardItemIconTable);
    days->updateCheckInReward(month, 2, false);
    // 1 marks a day that is taken, 2 the one to take next and 0 the rest. Two signed days make the
    // third the next one.
    EXPECT_THAT(statesOf(*days), ElementsAre(1, 1, 2, 0));
    days->updateCheckInReward(month, 2, true);
    // With today's gift already taken no day is next, so the third falls back to 0.
    EXPECT_THAT(statesOf(*days), ElementsAre(1, 1, 0, 0));
    days->updateCheckInReward(month, 4, false);
    // All four days are taken and nothing follows the last, so no 2 appears.
    EXPECT_THAT(statesOf(*days), ElementsAre(1, 1, 1, 1));
    days->updateLoginRewardAndLoginDayList(month, {1, 3}, 3);
    // Here the taken days are listed one by one: 1 and 3 are marked, the skipped second stays 0,
    // and the fourth is next.
    EXPECT_THAT(statesOf(*days), ElementsAre(1, 0, 1, 2));
}
