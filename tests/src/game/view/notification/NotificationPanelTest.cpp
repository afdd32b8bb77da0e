/*
 * Checks the row of notices at the edge of the game: where the visible ones stand, and how the
 * reward for staying online counts down. The tests change the shared TAVNotificationMgr and call
 * refreshView() to bring the change into the panel. The passing of time needs no such call: the
 * clock is set by hand, and the panel follows it with the frames.
 */
#include "game/view/notification/NotificationPanel.h"

#include <gmock/gmock.h>

#include "game/world/TAVNotificationMgr.h"
#include "platform/engine/base/Clock.h"
#include "platform/engine/control/Button.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class Notices : public ViewTest {
protected:
    Notices() {
        engine::Clock::setMillis(kStart);
        // The manager is shared by all tests, so each starts with every kind of notice switched
        // off.
        for (int type = 0; type < TAVNotificationMgr::TYPES; ++type) notices->show(type, false);
        scene->addChild(panel);
        TestDriver::frame();
    }
    // The next test must find neither these notices nor a clock that stands still.
    ~Notices() override {
        notices->clear();
        engine::Clock::useSystemTime();
    }

    // The clock moves only here, by whole seconds, so a countdown from 125 shows exactly 124 after
    // pass(1).
    void pass(int seconds) {
        m_now += seconds * 1000;
        engine::Clock::setMillis(m_now);  // however long the frames take
        TestDriver::frame(1);
        TestDriver::frame(1);
    }
    // Hidden notices remain children of the panel and have to be skipped.
    std::vector<float> places() const {
        std::vector<float> all;
        for (const engine::Node* notice : panel->children())
            if (notice->isVisible()) all.push_back(notice->x());
        return all;
    }
    /// Of the reward for staying online, which is the first one.
    bool pulses() const { return (*panel->children().begin())->runningActions() > 0; }

    static constexpr int64_t kStart = 1'800'000'000'000;
    TAVNotificationMgr* const notices = TAVNotificationMgr::instance();
    const engine::Ref<NotificationPanel> panel = NotificationPanel::createView();

private:
    int64_t m_now = kStart;
};

}  // namespace

TEST_F(Notices, CloseTheGapsOfThoseThatGo) {
    EXPECT_THAT(places(), IsEmpty());
    notices->show(TAVNotificationMgr::LoginReward, true);
    notices->show(TAVNotificationMgr::LeaveDungeon, true);
    panel->refreshView(false);
    // The first visible notice stands at 440 and the next 65 beside it, at 375. When the first
    // goes, the second moves up to 440.
    EXPECT_THAT(places(), ElementsAre(440, 375));
    notices->show(TAVNotificationMgr::LoginReward, false);
    panel->refreshView(false);
    EXPECT_THAT(places(), ElementsAre(440));
}

TEST_F(Notices, CountDownToTheRewardAndBeginAnewWithTheNext) {
    notices->setNewOnlienReward(125, 1);
    panel->refreshView(false);
    // 125 seconds are 2 * 60 + 5.
    EXPECT_THAT(shownTexts(panel), ElementsAre("02:05"));
    pass(1);
    EXPECT_THAT(shownTexts(panel), ElementsAre("02:04"));
    EXPECT_FALSE(pulses());
    // Only 124 seconds were left, so this goes well past the end, and no negative time may appear.
    pass(200);
    EXPECT_THAT(shownTexts(panel), IsEmpty()) << "the mark has taken the place of the time";
    EXPECT_TRUE(pulses());

    notices->clear();  // another login
    // The panel is still the same one, so the mark and the pulse of the finished countdown have to
    // give way to the new time.
    notices->setNewOnlienReward(60, 2);
    panel->refreshView(false);
    EXPECT_THAT(shownTexts(panel), ElementsAre("01:00"));
    EXPECT_FALSE(pulses());
}
