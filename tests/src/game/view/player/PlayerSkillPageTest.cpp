/*
 * Plays through the page of skills against the servers: order, marks for automatic fights, and
 * learning. The order on the page and the player's m_autoSkillList are checked side by side, since
 * the first changes by dragging and the second by tapping marks or learning. A test enters with a
 * prepared player, opens the page and waits for pending requests before it taps. Some tests leave
 * the page and come back, to see what the servers have kept.
 */
#include <gmock/gmock.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "services/Player.h"
#include "tests/support/InThePlayerWindow.h"
#include "tests/support/SkillRow.h"

using engine::TestDriver;
using services::Player;
using testing::ElementsAre;

namespace {

constexpr int32_t kCleave = 1, kBash = 2, kGuard = 3, kSpin = 5, kSturdy = 4, kStomp = 16;
constexpr int32_t kBook = 310001;
constexpr engine::Point kTab{396, 730}, kStudy{390, 447};  // where a tutorial points

/// A warrior's page of skills. Three are learned, and the fourth one for fights opens at level 20.
class PlayerSkillPage : public InThePlayerWindow, public SkillRow<250> {
protected:
    // The change is applied last, so a test can replace the skills or anything else that is set
    // here.
    static void openPage(const std::function<void(Player&)>& change = [](Player&) {}) {
        enter([&change](Player& player) {
            player.level = 14;
            player.nextMission = 652;  // from this mission on, players have the page
            player.skills = {{.id = kCleave}, {.id = kBash}, {.id = kGuard}};
            change(player);
        });
        showPage();
    }
    static void showPage() {
        openWindow();
        // The tab is tapped again and again until the page shows, because a tap may come before
        // the window is ready for it.
        const auto opens = [] {
            tap(kTab);
            return Screen::shows("主动");
        };
        Screen::waitUntil(opens, "the page");
    }

    // A mark lies straight below its skill, so it shares the x of that place and has a height of
    // its own.
    static engine::Point mark(int number) { return {place(number).x, 190}; }
    static void tap(const engine::Point& at) {
        // The loading bar of an open request would swallow the tap.
        waitForServers();
        TestDriver::tap(at.x, at.y);
    }

    static void leavePage() {
        Screen::press("属性");
        Screen::waitUntil([] { return !Screen::shows("主动"); }, "the page before");
        waitForServers();  // a logout drops requests that are still on their way
    }
};

}  // namespace

TEST_F(PlayerSkillPage, KeepsTheOrderAndTheMarks) {
    openPage();
    ASSERT_THAT(order(), ElementsAre(kCleave, kBash, kGuard, kSpin));
    EXPECT_THAT(player().m_autoSkillList, ElementsAre(kCleave, kBash, kGuard, 0));

    // This takes the mark from the second skill, and the later ones move up: 1, 2, 3, 0 becomes 1,
    // 3, 0, 0. A zero is a free place, and the free ones are at the end.
    tap(mark(1));
    EXPECT_THAT(player().m_autoSkillList, ElementsAre(kCleave, kGuard, 0, 0));
    drag(place(0), place(1));
    EXPECT_THAT(order(), ElementsAre(kBash, kCleave, kGuard, kSpin));
    EXPECT_THAT(player().m_autoSkillList, ElementsAre(kCleave, kGuard, 0, 0)) << "marks go with their skills";

    tap(mark(3));
    Screen::waitFor("技能未学习");
    // Both directions are tried, since either end of a drag can be the skill that isn't learned.
    drag(place(1), place(3));
    drag(place(3), place(1));
    EXPECT_THAT(order(), ElementsAre(kBash, kCleave, kGuard, kSpin))
        << "nothing swaps with what isn't learned";

    leavePage();
    comeBack();
    showPage();
    // The dragged order with 2 in front doesn't outlive a new login. The marks do, and they put 1
    // and 3 before 2.
    EXPECT_THAT(order(), ElementsAre(kCleave, kGuard, kBash, kSpin)) << "what is marked comes first";
    EXPECT_THAT(player().m_autoSkillList, ElementsAre(kCleave, kGuard, 0, 0));
}

TEST_F(PlayerSkillPage, TeachesForSilverAndABook) {
    const auto open = [](int32_t silver, int32_t books) {
        openPage([=](Player& player) {
            player.silver = silver;
            player.skills = {{.id = kCleave}, {.id = kBash}};
            if (books > 0) player.items = {{.slot = 20, .id = kBook, .count = books}};
        });
        EXPECT_TRUE(Screen::shows("顺劈斩")) << "the first one is open";
    };
    const auto study = [](const std::string& answer) {
        tap(kStudy);
        Screen::waitFor(answer);
    };
    // Each condition is missed alone: first enough silver without a book, then a book with one
    // silver coin too few.
    open(800, 0);
    study("要有1本“战士手札”才行。红叶林的咕咚卖书。");
    open(799, 1);
    study("学这个要800银币。");

    open(1000, 2);
    drag(place(0), place(1));
    // The answer is held back, so that the page is left before it arrives. It must still be told
    // to the player and must not undo the new order.
    servers().order(services::Trouble::slow(std::chrono::milliseconds(300)), "d=14:");
    tap(kStudy);
    TAVLoadingBar::hide();  // as any other answer does: the next press gets through
    Screen::press("属性");  // the answer finds the page off the stage
    Screen::waitFor("“顺劈斩”升到了2级，用掉了1本战士手札。");
    tap(kTab);
    EXPECT_THAT(order(), ElementsAre(kBash, kCleave, kGuard, kSpin)) << "the new order outlives the answer";
    EXPECT_TRUE(Screen::shows("顺劈斩") && Screen::shows("1800")) << "what the third level costs";
    tap(place(2));
    study("学会了“躲到我身后”，用掉了1本战士手札。");
    Screen::waitUntil([] { return player().getAutoSkill(2) == kGuard; }, "its use in automatic fights");
    EXPECT_TRUE(Screen::shows("躲到我身后")) << "it stays open";
    EXPECT_EQ(player().getSkill(kCleave)->level, 2);
    // The first lesson took 800 of the 1000 silver coins and the second the other 200, with one of
    // the two books each.
    EXPECT_EQ(player().getMoney3(), 0);
    EXPECT_EQ(player().getBag()->getItemCountFromBag(kBook), 0);
    tap(place(3));
    study("到了20级才能学。");

    leavePage();
    comeBack();
    EXPECT_EQ(player().getAutoSkill(2), kGuard);
}

TEST_F(PlayerSkillPage, FillsThePlacesOfAutomaticFights) {
    enter([](Player& player) {
        // Stomp and sturdy are learned and stand first, yet they get no place. Bash keeps its
        // place from the old list and moves up into the gap of the forgotten skill, and cleave
        // fills the next one.
        player.skills = {{.id = kStomp}, {.id = kSturdy}, {.id = kCleave}, {.id = kBash}};
        player.automaticSkills = {kSpin, kBash};  // the first one is forgotten
    });
    PanelNewPlayerSkill::autoSetActiveSkillList();
    Screen::waitUntil([] { return player().getAutoSkill(0) == kBash; }, "the answer");
    EXPECT_THAT(player().m_autoSkillList, ElementsAre(kBash, kCleave, 0, 0)) << "the page doesn't show stomp";
}
