#include "platform/engine/tree/Director.h"

#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;

namespace {

class DirectorTest : public StageTest {};

}  // namespace

TEST_F(DirectorTest, DoesEverythingOfAFrameInItsOrder) {
    Stage* first = runningStage("first");
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [](Touch*) {
        events.push_back("touch");
        return false;
    };
    Dispatcher::instance()->add(listener, first);
    Stage* second = stage("second");
    second->reportsDrawing = true;
    Actor* late = actor("late", first);
    Actor* early = actor("early", first);
    early->scheduleUpdate();
    late->scheduleUpdate();
    early->updating = [second](float) { director->replaceScene(second); };
    taken();
    TestDriver::touchDown(10, 10);
    first->runAction(Call::create(nullptr, [] { events.push_back("action"); }));

    TestDriver::frame();
    EXPECT_THAT(events, ElementsAre("touch", "action", "early updates", "late updates", "first exits",
                                    "late exits", "early exits", "first gone", "late gone", "early gone",
                                    "second enters", "second drawn"));
}

TEST_F(DirectorTest, ChangesTheSceneOnlyAfterTheUpdates) {
    Stage* old = runningStage("old");
    const Ref<Stage> next = adopt(new Stage("next"));
    Scene* runningInNextUpdate = nullptr;
    Scene* runningInOnEnter = nullptr;
    next->entering = [&] { runningInOnEnter = director->runningScene(); };
    Actor* asking = actor("asking", old);
    old->updating = [&](float) {
        director->replaceScene(stage("never entered"));
        director->replaceScene(nullptr);
        director->replaceScene(next);
    };
    asking->updating = [&](float) { runningInNextUpdate = director->runningScene(); };
    old->scheduleUpdate();
    asking->scheduleUpdate();

    TestDriver::frame();
    EXPECT_EQ(runningInNextUpdate, old);
    EXPECT_EQ(runningInOnEnter, next);
    EXPECT_EQ(next->referenceCount(), 2) << "the director and this test";
    EXPECT_THAT(events, testing::IsSupersetOf({"old gone", "never entered gone"}));
    EXPECT_THAT(events, testing::Not(testing::Contains("never entered enters")));
}

TEST_F(DirectorTest, TellsTheSceneOnceThatAnotherIsAskedFor) {
    class Host : public Stage {
        using Reporting::Reporting;
        void onChangeAsked() override { events.push_back(director->isChangeAsked() ? "too late" : "asked"); }
    };
    director->runFirstScene(autoreleased(new Host("host")));
    TestDriver::frame();
    taken();
    director->replaceScene(nullptr);
    EXPECT_FALSE(director->isChangeAsked());
    director->pushScene(stage("first"));
    director->replaceScene(stage("second"));
    EXPECT_TRUE(director->isChangeAsked());
    EXPECT_THAT(taken(), ElementsAre("asked"));
    TestDriver::frame();
    EXPECT_FALSE(director->isChangeAsked());
}

TEST_F(DirectorTest, FreesAllOfTheOldSceneBeforeTheNewOneEnters) {
    class Untidy : public Stage {
        using Reporting::Reporting;
        void onExit() override {
            Reporting::onExit();
            removeAllChildren();
        }
    };
    Stage* old = autoreleased(new Untidy("old"));
    director->runFirstScene(old);
    TestDriver::frame();
    Actor* popup = actor("popup", old);
    actor("map", old);
    TestDriver::frame();
    taken();
    old->runAction(Call::create(old, [popup] {  // keeps its target, as a button does
        popup->removeFromParent();
        director->replaceScene(stage("next"));
    }));
    TestDriver::frame();
    EXPECT_THAT(events, ElementsAre("popup exits", "old exits", "map exits", "popup gone", "map gone",
                                    "old gone", "next enters"));
}

TEST_F(DirectorTest, FreesScenesThatWaitedInVain) {
    Stage* covered = runningStage("covered");
    director->pushScene(stage("above"));
    TestDriver::frame();
    Stage* neverEntered = stage("never entered");
    for (Stage* scene : {covered, neverEntered})
        scene->runAction(Call::create(scene, [] {}));  // keeps itself
    taken();
    director->popScene();
    director->replaceScene(neverEntered);
    const Ref<Stage> next = stage("next");
    director->replaceScene(next);
    TestDriver::frame();
    EXPECT_THAT(taken(), testing::UnorderedElementsAre("above exits", "next enters", "above gone",
                                                       "covered gone", "never entered gone"));
    director->replaceScene(next);
    TestDriver::frame();
    EXPECT_EQ(next->referenceCount(), 2) << "the director and this test";
}

TEST_F(DirectorTest, ASceneMaySendTheProgramOnAsItEnters) {
    runningStage("old");
    Stage* gate = stage("gate");
    gate->reportsDrawing = true;
    gate->entering = [] { director->replaceScene(stage("next")); };
    director->replaceScene(gate);
    TestDriver::frames(2);
    EXPECT_THAT(taken(), ElementsAre("old exits", "old gone", "gate enters", "gate drawn", "gate exits",
                                     "gate gone", "next enters"));
}

TEST_F(DirectorTest, BringsACoveredSceneBackAsItWas) {
    Stage* below = runningStage("below");
    below->scheduleUpdate();
    director->pushScene(stage("above"));
    TestDriver::frames(2);
    EXPECT_THAT(taken(), ElementsAre("below updates", "below exits", "above enters"));

    director->popScene();
    TestDriver::frames(2);
    EXPECT_THAT(taken(), ElementsAre("above exits", "above gone", "below enters", "below updates"));

    director->popScene();
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("below updates", "below exits", "below gone"));
    EXPECT_TRUE(director->hasEnded());
}

TEST_F(DirectorTest, EndsAfterTheFrameInWhichItIsAskedTo) {
    Stage* covered = runningStage("covered");
    covered->runAction(Sequence::create({Delay::create(9), Call::create(covered, [] {})}));  // keeps itself
    Stage* scene = stage("stage");
    director->pushScene(scene);
    TestDriver::frame();
    taken();
    scene->scheduleUpdate();
    scene->reportsDrawing = true;
    scene->updating = [](float) { director->end(); };
    TestDriver::frames(2);
    EXPECT_THAT(events,
                ElementsAre("stage updates", "stage drawn", "stage exits", "covered gone", "stage gone"));
    EXPECT_TRUE(director->hasEnded());
    EXPECT_EQ(director->runningScene(), nullptr);
}

TEST_F(DirectorTest, LetsNoTimePassWhileItPauses) {
    Stage* scene = runningStage();
    scene->reportsDrawing = true;
    scene->scheduleUpdate();
    director->pause();
    TestDriver::frame(0.5f);
    EXPECT_THAT(taken(), ElementsAre("stage drawn"));

    director->stopAnimation();
    TestDriver::frame(100);
    EXPECT_THAT(taken(), ElementsAre());

    director->resume();
    director->startAnimation();
    TestDriver::frame(100);
    EXPECT_EQ(director->frameTime(), 0) << "the time away must not arrive in one piece";
    TestDriver::frame(0.5f);
    EXPECT_EQ(director->frameTime(), 0.5f);
}

TEST_F(DirectorTest, CountsTheSameTicksASecondAtEachPace) {
    const std::pair<int, int> cases[] = {{60, 60}, {59, 60}, {45, 60},  {30, 60},
                                         {17, 60}, {10, 40}, {120, 120}};
    for (const auto& [frames, ticks] : cases) {
        TestDriver::start();
        int counted = 0;
        for (int frame = 0; frame < frames; ++frame) {
            TestDriver::frame(1 / static_cast<float>(frames));
            counted += director->ticks();
        }
        EXPECT_NEAR(counted, ticks, 1) << frames << " frames";
    }
}

TEST_F(DirectorTest, ShowsStatisticsWheneverAsked) {
    TestDriver::start();
    director->setStatisticsVisible(true);  // no scene yet
    TestDriver::frames(2, 0.5f);
    EXPECT_EQ(TestDriver::commandsDrawn(), 1);
    runningStage();
    TestDriver::frames(2, 0.5f);
    EXPECT_EQ(TestDriver::commandsDrawn(), 1);
    director->setStatisticsVisible(false);
    TestDriver::frame();
    EXPECT_EQ(TestDriver::commandsDrawn(), 0);
}
