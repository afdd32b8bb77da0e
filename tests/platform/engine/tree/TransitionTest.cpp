#include "platform/engine/tree/Transition.h"

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/FadeTransition.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;
using testing::IsSupersetOf;
using testing::UnorderedElementsAre;

class TransitionTest : public StageTest {
protected:
    static int framesUntil(const Scene* scene) {
        int frames = 0;
        for (; director->runningScene() != scene && frames < 100; ++frames) TestDriver::frame();
        return frames;
    }
};

TEST_F(TransitionTest, LeadsFromOneSceneToTheOther) {
    Stage* old = runningStage("old");
    old->scheduleUpdate();
    Stage* next = stage("next");
    int taps = 0;
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [&taps](Touch*) { return ++taps; };
    Dispatcher::instance()->add(listener, next);

    director->replaceScene(FadeTransition::create(0.3f, next));
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("old updates", "old exits", "next enters"));
    Scene* transition = director->runningScene();
    EXPECT_TRUE(dynamic_cast<Transition*>(transition));

    Node* toast = Node::create();
    transition->addChild(toast);
    EXPECT_EQ(toast->parent(), next);
    EXPECT_EQ(toast->scene(), next);
    TestDriver::tap(10, 10);

    const int frames = 3 + framesUntil(next);
    EXPECT_GE(frames, 18);
    EXPECT_LE(frames, 20);
    EXPECT_EQ(taps, 0);
    EXPECT_THAT(taken(), ElementsAre("old gone"));
    EXPECT_EQ(next->referenceCount(), 1);

    TestDriver::tap(10, 10);
    EXPECT_EQ(taps, 1);
}

TEST_F(TransitionTest, FreesBothScenesWhenItIsReplaced) {
    runningStage("old");
    director->replaceScene(FadeTransition::create(0.3f, stage("next")));
    TestDriver::frames(5);
    taken();
    director->replaceScene(stage("login"));
    TestDriver::frame();
    EXPECT_THAT(taken(), UnorderedElementsAre("next exits", "login enters", "old gone", "next gone"));

    director->replaceScene(FadeTransition::create(0.3f, stage("unused")));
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
    EXPECT_THAT(taken(), ElementsAre("old exits", "next enters", "next exits", "last enters"))
        << "the half faded picture stays until the second fade has covered it";
    EXPECT_GE(framesUntil(last), 17);
    EXPECT_THAT(taken(), UnorderedElementsAre("old gone", "next gone"));
}

TEST_F(TransitionTest, FadesThroughBlack) {
    TestDriver::start();
    const auto colored = [](const Color4& color) {
        Scene* scene = Scene::create();
        scene->addChild(ColorLayer::create(color));
        return scene;
    };
    director->runFirstScene(colored({255, 0, 0}));
    TestDriver::frame();
    director->replaceScene(FadeTransition::create(1, colored({0, 255, 0})));
    TestDriver::frame(0);
    TestDriver::frame(0);
    EXPECT_EQ(TestDriver::colorAt(240, 400), Color4(255, 0, 0));
    const auto colorAfter = [](float seconds) {
        TestDriver::frame(seconds);
        return TestDriver::colorAt(240, 400);
    };
    EXPECT_NEAR(colorAfter(0.25f).r, 128, 2);
    EXPECT_EQ(colorAfter(0.25f), Color4(0, 0, 0));
    EXPECT_NEAR(colorAfter(0.25f).g, 128, 2);
    EXPECT_EQ(colorAfter(0.25f), Color4(0, 255, 0));
}
