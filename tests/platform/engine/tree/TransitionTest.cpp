/*
 * Follows transitions from the replaced scene to the new one, by events and by pixels. The
 * Director makes the transition the running scene, the transition shows both scenes for its
 * duration, and then the Director runs the new scene itself. Most of the tests use reporting
 * stages in the window without GL and check the order of entering, leaving and being freed. Those
 * that look at colours start the driver again to get a window with pixels.
 */
#include "platform/engine/tree/Transition.h"

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/FadeTransition.h"
#include "platform/engine/tree/MovingTransitions.h"
#include "platform/engine/tree/PictureTransitions.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;
using testing::IsSupersetOf;
using testing::UnorderedElementsAre;

namespace {

class TransitionTest : public StageTest {
protected:
    // Runs frames until the scene is the running one and returns how many it took. The limit of
    // 100 ends the loop if that does not happen, so callers that need the arrival must check for
    // it.
    static int framesUntil(const Scene* scene) {
        int frames = 0;
        for (; director->runningScene() != scene && frames < 100; ++frames) TestDriver::frame();
        return frames;
    }

    /// A scene of one colour below the middle and another above.
    static Scene* colored(const Color4& below, const Color4& above) {
        Scene* scene = Scene::create();
        // The first layer fills the whole scene. The second is added after it and so covers its
        // lower half, up to y 400; shownBelowAndAbove samples at y 100 and 700, one on either
        // side.
        scene->addChild(ColorLayer::create(above));
        scene->addChild(ColorLayer::create(below, 480, 400));
        return scene;
    }
    static std::pair<Color4, Color4> shownBelowAndAbove() {
        return {TestDriver::colorAt(240, 100), TestDriver::colorAt(240, 700)};
    }

    static inline const Color4 kRed{255, 0, 0};
    static inline const Color4 kYellow{255, 255, 0};
    static inline const Color4 kGreen{0, 255, 0};
    static inline const Color4 kBlue{0, 0, 255};
};

}  // namespace

TEST_F(TransitionTest, LeadsFromOneSceneToTheOther) {
    Stage* old = runningStage("old");
    old->scheduleUpdate();
    class Arriving : public Stage {
        using Reporting::Reporting;
        void onTransitionEnd() override {
            // The Director must already have put the scene in the transition's place when it is
            // told of the end; otherwise "too early" is recorded.
            events.push_back(director->runningScene() == this ? name + " has arrived" : "too early");
        }
    };
    Stage* next = autoreleased(new Arriving("next"));
    int taps = 0;
    TouchListener* listener = TouchListener::create(false);
    // The count is at least 1 after the increment, so the callback's result converts to true and
    // the touch is accepted.
    listener->onBegan = [&taps](Touch*) { return ++taps; };
    Dispatcher::instance()->add(listener, next);

    director->replaceScene(FadeTransition::create(0.3f, next));
    TestDriver::frame();
    // The replacement waits for the next frame, which still updates the old scene first. The old
    // one exits but is not yet gone, since the transition goes on showing it.
    EXPECT_THAT(taken(), ElementsAre("old updates", "old exits", "next enters"));
    Scene* transition = director->runningScene();
    EXPECT_TRUE(dynamic_cast<Transition*>(transition));

    Node* toast = Node::create();
    // A child added to the transition lands in the new scene, so it does not vanish when the
    // transition ends.
    transition->addChild(toast);
    EXPECT_EQ(toast->parent(), next);
    EXPECT_EQ(toast->scene(), next);
    // Touches during the transition must not reach the new scene, though it has already entered;
    // the count stays 0 until the tap after the arrival.
    TestDriver::tap(10, 10);

    const int frames = 3 + framesUntil(next);
    // 0.3 seconds at 60 frames a second are 18 frames; the range leaves up to two more for the
    // start and the end.
    EXPECT_GE(frames, 18);
    EXPECT_LE(frames, 20);
    EXPECT_EQ(taps, 0);
    EXPECT_THAT(taken(), ElementsAre("old gone", "next has arrived"));
    // The transition and the pool have let go of the scene, which leaves a single owner.
    EXPECT_EQ(next->referenceCount(), 1);

    TestDriver::tap(10, 10);
    EXPECT_EQ(taps, 1);
}

TEST_F(TransitionTest, FreesBothScenesWhenItIsReplaced) {
    runningStage("old");
    director->replaceScene(FadeTransition::create(0.3f, stage("next")));
    TestDriver::frames(5);
    taken();
    // Comes after 5 of some 18 frames, so the transition still holds both of its scenes and must
    // release both. The old one had already exited and does not exit twice.
    director->replaceScene(stage("login"));
    TestDriver::frame();
    EXPECT_THAT(taken(), UnorderedElementsAre("next exits", "login enters", "old gone", "next gone"));

    director->replaceScene(FadeTransition::create(0.3f, stage("unused")));
    // Replaces the transition requested just above before a frame could start it. Its scene is
    // freed without having been run.
    director->replaceScene(stage("title"));
    TestDriver::frame();
    EXPECT_THAT(events, IsSupersetOf({"unused gone", "login gone"}));
}

TEST_F(TransitionTest, IsReplacedByAnotherOneSmoothly) {
    runningStage("old");
    director->replaceScene(FadeTransition::create(0.3f, stage("next")));
    TestDriver::frames(5);
    Stage* last = stage("last");
    director->replaceScene(FadeTransition::create(0.3f, last));
    TestDriver::frame();
    // The new scene of the first fade enters and exits at once, while neither scene of that fade
    // is freed, because the second fade still shows its picture.
    EXPECT_THAT(taken(), ElementsAre("old exits", "next enters", "next exits", "last enters"))
        << "the half faded picture stays until the second fade has covered it";
    // One frame of the second fade has passed, so at least 17 of its 18 must remain: it takes its
    // full time instead of the rest of the first.
    EXPECT_GE(framesUntil(last), 17);
    EXPECT_THAT(taken(), UnorderedElementsAre("old gone", "next gone"));
}

TEST_F(TransitionTest, GoesOnAfterItWasCovered) {
    runningStage("old");
    Stage* next = stage("next");
    director->replaceScene(FadeTransition::create(0.3f, next));
    TestDriver::frames(5);
    // Covers the fade with a second one. The first is kept on the Director's stack with both
    // scenes, and popScene brings it back: its new scene enters again, the old one does not.
    director->pushScene(FadeTransition::create(0.3f, stage("above")));
    TestDriver::frames(5);
    director->popScene();
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("old exits", "next enters", "next exits", "above enters", "above exits",
                                     "above gone", "next enters"));
    framesUntil(next);
    EXPECT_THAT(taken(), ElementsAre("old gone"));
}

TEST_F(TransitionTest, FadesThroughBlack) {
    // The fixture's window has no GL; this start replaces it with one whose colours can be read.
    TestDriver::start();
    director->runFirstScene(colored(kRed, kRed));
    TestDriver::frame();
    director->replaceScene(FadeTransition::create(1, colored(kGreen, kGreen)));
    // These frames bring the transition on stage without using up its time. After 0.25 of 1 second
    // red is halfway to black, about 128; at 0.5 the screen is black; at 0.75 green is halfway up.
    TestDriver::frames(2);
    const auto colorAfter = [](float seconds) {
        TestDriver::frame(seconds);
        return TestDriver::colorAt(240, 400);
    };
    EXPECT_NEAR(colorAfter(0.25f).r, 128, 2);
    EXPECT_EQ(colorAfter(0.25f), Color4(0, 0, 0));
    EXPECT_NEAR(colorAfter(0.25f).g, 128, 2);
}

TEST_F(TransitionTest, BeginsWithTheOldSceneAndEndsWithTheNewOne) {
    using Create = Scene* (*)(Scene*);
    // The explicit return type is needed because a lambda converts only to a function pointer with
    // exactly the same return type, not to one that returns a base class pointer.
    const Create kinds[] = {
        [](Scene* scene) -> Scene* { return FadeTransition::create(1, scene); },
        [](Scene* scene) -> Scene* { return SlideFromTop::create(1, scene); },
        [](Scene* scene) -> Scene* { return SlideFromLeft::create(1, scene); },
        [](Scene* scene) -> Scene* { return ShrinkGrow::create(1, scene); },
        [](Scene* scene) -> Scene* { return RotateZoom::create(1, scene); },
        [](Scene* scene) -> Scene* { return PageTurn::create(1, scene); },
        [](Scene* scene) -> Scene* { return CrossFade::create(1, scene); },
        [](Scene* scene) -> Scene* { return TileTurnOff::create(1, scene); },
    };
    for (const Create create : kinds) {
        TestDriver::start();
        director->runFirstScene(colored(kRed, kYellow));
        TestDriver::frame();
        Scene* next = colored(kGreen, kBlue);
        // Keeps the transition alive past its end, so that the comparisons with the running scene
        // do not use a freed object.
        const Ref<Scene> transition = create(next);
        SCOPED_TRACE(typeid(*transition).name());
        director->replaceScene(transition);
        TestDriver::frames(2);
        EXPECT_EQ(shownBelowAndAbove(), std::pair(kRed, kYellow));
        // Stops just short of the full second: the picture must already be entirely the new
        // scene's while the transition is still running. The next frame completes the change.
        TestDriver::frame(0.9999f);
        EXPECT_EQ(director->runningScene(), transition);
        EXPECT_EQ(shownBelowAndAbove(), std::pair(kGreen, kBlue));
        TestDriver::frame();
        EXPECT_EQ(director->runningScene(), next);
    }
}
