/*
 * Checks when timers and updates run: how often for a given time, what happens when callbacks
 * change the schedule, and how being on stage matters. The tests pass chosen lengths of time to
 * TestDriver::frame and compare counters, or the events recorded by StageTest. Calls to taken()
 * between the steps discard what building and moving nodes has recorded.
 */
#include "platform/engine/tree/Scheduler.h"

#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;

namespace {

class SchedulerTest : public StageTest {
protected:
    static auto note(const std::string& event) {
        return [event](float) { events.push_back(event); };
    }
};

}  // namespace

TEST_F(SchedulerTest, CallsATimerOncePerIntervalPassed) {
    const Ref<Node> node = runningStage();
    int seconds = 0;
    int frames = 0;
    node->schedule("countdown", 1, [&](float) { ++seconds; });
    node->schedule("blink", 0, [&](float) { ++frames; });
    // A name that is already scheduled keeps its first interval and callback. If this call
    // replaced them, the count would jump by 1000.
    node->schedule("countdown", 0.1f, [&](float) { seconds += 1000; });  // runs already

    TestDriver::frame(0.9f);
    EXPECT_EQ(seconds, 0);
    // 0.9 + 3.2 = 4.1 seconds make four calls within one frame. The 0.1 left over and the next 0.9
    // make the fifth.
    TestDriver::frame(3.2f);
    EXPECT_EQ(seconds, 4);
    TestDriver::frame(0.9f);
    EXPECT_EQ(seconds, 5) << "what an interval leaves over counts for the next";
    EXPECT_EQ(frames, 3);

    seconds = 0;
    // 600 frames of a sixtieth of a second make 10 seconds. The timer with interval 0 runs once a
    // frame however long it is, so with the 3 before and the 1 below it reaches 604.
    TestDriver::frames(600);
    EXPECT_EQ(seconds, 10);

    node->unschedule("unknown");
    node->unschedule("countdown");
    TestDriver::frame(5);
    EXPECT_EQ(seconds, 10);
    EXPECT_EQ(frames, 604);
}

TEST_F(SchedulerTest, CopesWithChangesInTheMiddleOfACall) {
    Node* scene = runningStage();
    Node* node = actor("node", scene);
    Actor* lateComer = actor("late comer", scene);
    taken();
    node->schedule("once", 0.1f, [node](float) {
        events.push_back("once");
        // The frame of 1 second holds ten intervals of 0.1, but after this call the remaining nine
        // are dropped. The next line removes a timer whose turn in this frame has not come yet.
        node->unschedule("once");
        node->unschedule("next in line");
    });
    node->schedule("next in line", 0, note("next in line"));
    node->schedule("starter", 0, [=](float) {
        events.push_back("starter");
        // Asking twice still gives one update a frame, and the first comes in the next frame, not
        // in the one under way.
        lateComer->scheduleUpdate();
        lateComer->scheduleUpdate();
        // Also removes "last", which is still waiting for its turn, along with the timer that is
        // running.
        node->unscheduleAll();
    });
    node->schedule("last", 0, note("last"));
    TestDriver::frame(1);
    EXPECT_THAT(taken(), ElementsAre("once", "starter"));
    TestDriver::frame(1);
    EXPECT_THAT(taken(), ElementsAre("late comer updates"));
}

TEST_F(SchedulerTest, RunsANodeOnlyOnStage) {
    Node* scene = runningStage();
    const Ref<Actor> page = adopt(new Actor("page"));  // never initialised: complete after its constructor
    Actor* part = actor("part", page);
    page->schedule("timer", 1, note("timer"));
    part->scheduleUpdate();
    TestDriver::frame(1);
    EXPECT_THAT(taken(), ElementsAre());

    scene->addChild(page);
    taken();
    TestDriver::frame(0.6f);
    EXPECT_THAT(taken(), ElementsAre("part updates"));

    // Without cleanup the timer is kept but stands still. The 0.6 seconds from before and 0.6
    // after the return pass the interval of 1, while the 5 seconds off stage do not count.
    page->removeFromParent(false);
    taken();
    TestDriver::frame(5);
    EXPECT_THAT(taken(), ElementsAre());

    scene->addChild(page);
    taken();
    TestDriver::frame(0.6f);
    EXPECT_THAT(taken(), ElementsAre("timer", "part updates"));

    // Cleanup, the default here, drops the page's timer and also the updates of its child, so
    // adding the page again brings neither back.
    page->removeFromParent();
    scene->addChild(page);
    taken();
    TestDriver::frame(5);
    EXPECT_THAT(taken(), ElementsAre()) << "removed with cleanup";
}
