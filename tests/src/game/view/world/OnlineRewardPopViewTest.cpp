/*
 * Drives the window for online gifts through the notification panel, with a player whose gift is
 * already due. Both tests enter the game first and then open the window by tapping a notice. What
 * can be taken is read from the texts on screen, while the next gift and its remaining time come
 * from TAVNotificationMgr.
 */
#include "game/view/world/OnlineRewardPopView.h"

#include <gmock/gmock.h>

#include "game/view/notification/NotificationPanel.h"
#include "game/world/TAVNotificationMgr.h"
#include "services/Player.h"
#include "services/parts/OnlineGift.h"
#include "tests/support/InTheGame.h"

using testing::AllOf;
using testing::Contains;
using testing::Not;

namespace {

class OnlineGifts : public InTheGame {
protected:
    static void enterWhenDue(int32_t gift, int32_t itemsInBag = 0) {
        enter([=](services::Player& player) {
            constexpr int32_t kFirstSlot = 20, kSword = 100000;
            player.part<services::OnlineGift>() = {.id = gift, .wait = 0};
            player.items.clear();
            // The items take consecutive slots from 20 on, so the 48 of the second test occupy
            // slots 20 to 67.
            for (int32_t i = 0; i < itemsInBag; i++)
                player.items.push_back({.slot = kFirstSlot + i, .id = kSword});
        });
    }
    /// By the first of the notices.
    static std::vector<std::string> open() {
        // A window from an earlier call would still be foremost and lend its old texts to the
        // result, so it is closed first and gets two frames to go.
        if (auto* old = Screen::foremost<OnlineRewardPopView>()) old->onClose();
        engine::TestDriver::frames(2);
        engine::TestDriver::tap(shown<engine::Button>(Screen::foremost<NotificationPanel>()).front());
        engine::TestDriver::frames(2);
        auto* window = Screen::foremost<OnlineRewardPopView>();
        return window ? shownTexts(window) : std::vector<std::string>();
    }
};

}  // namespace

TEST_F(OnlineGifts, ComeOneAfterTheOther) {
    enterWhenDue(2);
    EXPECT_THAT(open(),
                AllOf(Contains("领取"), Contains("20:00"), Contains("120:00"), Not(Contains("05:00"))));
    Screen::press("领取");
    EXPECT_THAT(shownTexts(Screen::foremost<OnlineRewardPopView>()), Not(Contains("领取")));

    Screen::waitUntil([] { return TAVNotificationMgr::instance()->getRewardID() == 3; }, "the next gift");
    EXPECT_TRUE(TAVNotificationMgr::instance()->isShown(TAVNotificationMgr::OnlineReward));
    // Only a lower bound, since the countdown may already run while the test waits for the next
    // gift.
    EXPECT_GT(TAVNotificationMgr::instance()->getTimeRemain(), 1190);
    EXPECT_THAT(shownTexts(Screen::foremost<OnlineRewardPopView>()), Not(Contains("领取")));
}

TEST_F(OnlineGifts, CanStillBeTakenAfterARefusal) {
    constexpr int32_t kFullBag = 48;
    enterWhenDue(2, kFullBag);
    open();
    Screen::press("领取");
    // The button is gone while the request is under way, and the refusal has to bring it back.
    EXPECT_THAT(shownTexts(Screen::foremost<OnlineRewardPopView>()), Not(Contains("领取")));
    Screen::waitFor("背包满了，先整理一下吧。");
    EXPECT_THAT(shownTexts(Screen::foremost<OnlineRewardPopView>()), Contains("领取"));
    engine::TestDriver::frame();
    EXPECT_THAT(open(), Contains("领取")) << "also when it is opened anew";
}
