/*
 * Checks when a tutorial may start, what it lets through while it is shown, and what counts as
 * having seen it. The fixture puts a button where the first lessons point and counts its presses,
 * so a tap tells whether the panel has let it pass. TutorialMgr, the profile and the mission
 * manager are singletons, so the fixture resets the first two and tests that fill the last one
 * clear it again. A lesson that is closed before its end isn't done and may start again, which
 * several tests use to ask for the same one twice.
 */
#include "game/view/tutorial/TutorialMgr.h"

#include "game/data/config/CUserProfile.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/tutorial/PanelTutorials.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/input/KeyListener.h"
#include "tests/support/OnTheMap.h"
#include "tests/support/Screen.h"

using Tutorial = TutorialData;

namespace {

/// A player's first steps, on a scene with the button that the first ones show him.
class Tutorials : public OnTheMap {
protected:
    static constexpr engine::Point kTargetButton{238, 74};

    Tutorials() {
        engine::Files::setPackageRoot(packedWorld() / "package");
        engine::Director::instance()->runFirstScene(scene);
        engine::TestDriver::frame();
        arrive(kVillage);
        // The stored lessons are reset before the manager loads them, otherwise what an earlier
        // test has finished would count as done here.
        CUserProfile::instance()->resetTutorial();
        tutorials->loadTutorialDoneData();

        auto* button = engine::autoreleased(new engine::Button);
        button->setPreferredSize({60, 60});
        button->setPosition(kTargetButton);
        button->addHandler(
            button, [this](auto...) { ++presses; }, engine::ControlEvent::TouchUpInside);
        scene->addChild(button);
    }
    ~Tutorials() override {
        engine::Director::instance()->reset();
        // The manager outlives the fixture, so a hint left on would show reminders in the next
        // test.
        tutorials->setHintEnabled(false);
        engine::Files::setPackageRoot(".");
    }

    static void tap(const engine::Point& point) { engine::TestDriver::tap(point.x, point.y); }
    static bool isShown() { return Screen::foremost<PanelTutorials>() != nullptr; }

    TutorialMgr* const tutorials = TutorialMgr::instance();
    // Members are initialised before the body of the constructor runs, so the scene is there when
    // the director is given it, although it is declared down here. The reference keeps it alive
    // when the director moves to another one.
    const engine::Ref<engine::Scene> scene = engine::Scene::create();
    int presses = 0;
};

}  // namespace

TEST_F(Tutorials, LetNothingBePressedButWhatTheyShow) {
    ASSERT_TRUE(tutorials->startTutorial(scene, Tutorial::FindPath1));
    tap({100, 400});
    // This point has the x of the button but is 76 units away in y, more than the 60 that the
    // button is high.
    tap({238, 150});
    EXPECT_TRUE(isShown());
    EXPECT_EQ(presses, 0);
    // One tap does both: it reaches the button underneath and ends the lesson.
    tap(kTargetButton);
    EXPECT_EQ(presses, 1);
    EXPECT_FALSE(isShown());
    EXPECT_FALSE(tutorials->startTutorial(scene, Tutorial::FindPath1)) << "once is enough";

    // Loading anew shows that the lesson has been stored and isn't just remembered by the manager.
    tutorials->loadTutorialDoneData();
    EXPECT_TRUE(tutorials->isTutorialDone(Tutorial::FindPath1)) << "after the next login, too";
}

TEST_F(Tutorials, GoStepByStep) {
    ASSERT_TRUE(tutorials->startTutorial(Tutorial::Test));
    // Each step waits for a tap at its own place, and 100, 200 and 300 divided by 100 give the
    // number in its text. The tap that leads to the next step comes last, so the other lesson is
    // refused while each of the three steps is shown.
    for (const float place : {100.f, 200.f, 300.f}) {
        EXPECT_TRUE(Screen::shows("step" + std::to_string(static_cast<int>(place / 100))));
        EXPECT_FALSE(tutorials->startTutorial(scene, Tutorial::FindPath1)) << "one at once";
        tap({place, place});
    }
    EXPECT_FALSE(isShown());
    EXPECT_TRUE(tutorials->isTutorialDone(Tutorial::Test));
}

TEST_F(Tutorials, WaitForTheirTime) {
    const auto expectTimeFor = [this](int id, bool isTime) {
        EXPECT_EQ(tutorials->startTutorial(scene, id) != nullptr, isTime) << id;
        // Emptying the scene closes a lesson without finishing it, so the next call finds none
        // open and the same id can be asked for again. The button goes too, but this test doesn't
        // press it.
        scene->removeAllChildren();
    };
    expectTimeFor(Tutorial::FindPath1, true);
    expectTimeFor(Tutorial::FindPath2, false);
    const engine::Ref<TAVPlayerMission> mission = engine::adopt(new TAVPlayerMission);
    mission->setMissionID(101);
    // Having mission 101 ends the time of the first lesson and begins that of the second.
    player->addMission(mission);
    expectTimeFor(Tutorial::FindPath1, false);
    expectTimeFor(Tutorial::FindPath2, true);

    expectTimeFor(Tutorial::PetImprove2, false);
    // This lesson waits for the one before it to be done, not for a mission.
    tutorials->doneTutorial(Tutorial::PetImprove1);
    expectTimeFor(Tutorial::PetImprove2, true);

    expectTimeFor(Tutorial::CatchPet, false);
    world->setCurrentBattleMonsterGroup(185);
    expectTimeFor(Tutorial::CatchPet, true);
    expectTimeFor(2, false);
    expectTimeFor(Tutorial::End, false);
}

TEST_F(Tutorials, AreOverWhenTheStoryHasGoneOn) {
    TAVMissionManager::instance()->init();
    player->setMissionComplete(111, true);
    tutorials->doneTutorial(Tutorial::Test);
    ASSERT_TRUE(tutorials->startTutorial(scene, Tutorial::UsePetEgg1));
    scene->removeAllChildren();  // the player has closed the game
    // Completing 112 ends the time of both egg lessons, even though the first was never finished.
    player->setMissionComplete(112, true);
    EXPECT_FALSE(tutorials->startTutorial(scene, Tutorial::UsePetEgg1)) << "the egg may be gone";
    EXPECT_FALSE(tutorials->startTutorial(scene, Tutorial::UsePetEgg2));
    TAVMissionManager::instance()->clearData();
}

TEST_F(Tutorials, AreNotRepeatedOnAnotherPhone) {
    TAVMissionManager::instance()->init();
    // The profile knows of no lesson here. The completed missions alone must make the load count
    // both pet lessons as done, so they have to be set before it.
    for (const int32_t mission : {120, 122, 202}) player->setMissionComplete(mission, true);
    tutorials->loadTutorialDoneData();
    for (const int seen : {Tutorial::PetImprove1, Tutorial::PetImprove2})
        EXPECT_TRUE(tutorials->isTutorialDone(seen)) << seen;
    EXPECT_TRUE(tutorials->startTutorial(scene, Tutorial::MakeItem1)) << "what is new is shown";
    TAVMissionManager::instance()->clearData();
}

TEST_F(Tutorials, EndUnseenWithTheirScene) {
    // Without a scene argument the lesson opens on the running scene, which is the one replaced
    // next.
    ASSERT_TRUE(tutorials->startTutorial(Tutorial::FindPath1));
    engine::Director::instance()->replaceScene(engine::Scene::create());
    engine::TestDriver::frame();
    EXPECT_FALSE(tutorials->isInTutorial());
    EXPECT_FALSE(tutorials->isTutorialDone(Tutorial::FindPath1));
    // Ending with its scene has neither blocked the manager nor used up the lesson.
    EXPECT_TRUE(tutorials->startTutorial(Tutorial::FindPath1));
}

TEST_F(Tutorials, DontOutliveTheWindowTheyPointInto) {
    constexpr int kEvolve = 2, kLeaveWindow = 3;
    // Puts a popup on the given layer, where it stands for a window or a question, and closes it
    // with the back key. What becomes of the lesson depends on the layer and on the step it has
    // reached.
    const auto closeWithBackKey = [this](int layer) {
        Popups::showConfirm(scene, 0, "", nullptr)->setZOrder(layer);
        engine::TestDriver::frame();
        // The manager remembers when it last closed something, so this is set back to let each of
        // the key presses below count.
        ClosePopMgr::instance()->lastTime = 0;
        engine::TestDriver::key(engine::kBackKey);
        engine::TestDriver::frame();
        EXPECT_FALSE(Screen::foremost<TAVConfirmPopupView>());
    };
    tutorials->doneTutorial(Tutorial::PetImprove1);
    ASSERT_TRUE(tutorials->startTutorial(Tutorial::PetImprove2));
    tutorials->setStep(kEvolve);
    closeWithBackKey(SceneLayer::Questions);
    EXPECT_TRUE(isShown()) << "that wasn't the window";
    // The same popup on the layer of the windows takes away what the lesson points at, so the
    // lesson ends undone.
    closeWithBackKey(SceneLayer::Windows);
    EXPECT_FALSE(isShown());

    ASSERT_TRUE(tutorials->startTutorial(Tutorial::PetImprove2)) << "it hasn't been seen";
    // At this step closing the window is what the lesson wants, so the same key press must not
    // take the lesson away.
    tutorials->setStep(kLeaveWindow);
    closeWithBackKey(SceneLayer::Windows);
    EXPECT_TRUE(Screen::shows("离开宠物界面")) << "the player has done what the last step asked for";
}

TEST_F(Tutorials, HelpWhoStandsAbout) {
    // The time is handed in as a number, so the test passes seconds without waiting for them.
    const auto isShownAt = [this](double now) {
        tutorials->update5SecondAutoFindPath(now);
        return isShown();
    };
    // The first call begins the count at 10. Ten seconds later nothing appears, because the hint
    // is still off.
    isShownAt(10);
    EXPECT_FALSE(isShownAt(20)) << "not while something else is open";
    tutorials->setHintEnabled(true);
    // In the first round the count begins at 100: 104 is too early, 105.5 is past the five
    // seconds. After the tap, 106 is only half a second later and shows nothing.
    for (int time = 1; time <= 2; ++time) {
        EXPECT_FALSE(isShownAt(100 * time));
        EXPECT_FALSE(isShownAt(100 * time + 4));
        EXPECT_TRUE(isShownAt(100 * time + 5.5));
        tap(kTargetButton);
        EXPECT_EQ(presses, time);
        EXPECT_FALSE(isShownAt(100 * time + 6)) << "it counts anew";
        // A time of 0 stops the count, so the next round begins afresh at 200.
        tutorials->update5SecondAutoFindPath(0);
    }
    EXPECT_FALSE(tutorials->isTutorialDone(Tutorial::FindPath1)) << "a reminder teaches nothing new";

    isShownAt(300);
    // The lesson can start here only because the reminders before haven't marked it as done.
    tutorials->startTutorial(scene, Tutorial::FindPath1);
    tap(kTargetButton);
    EXPECT_TRUE(isShownAt(306)) << "a lesson doesn't begin the time anew";
    EXPECT_FALSE(isShownAt(0)) << "it mustn't cover a window that opens";
}
