/*
 * Tries out the scenes that show actions, buttons, layers, touches, particles and drawing. Two
 * broad tests name scene types as template arguments: each scene is opened, the items of its menus
 * are tapped one by one with a picture after each, and at the end nothing may be left over. The
 * other tests open one scene, choose an entry and compare positions, states or counts. What moves
 * by itself needs frames to pass before it is checked.
 */
#include "devtools/engine/EngineActionTest.h"
#include "devtools/engine/EngineButtonTest.h"
#include "devtools/engine/EngineCameraTest.h"
#include "devtools/engine/EngineGuiTest.h"
#include "devtools/engine/EngineLayerTest.h"
#include "devtools/engine/EngineScrollTest.h"
#include "devtools/engine/EngineSpriteTest.h"
#include "devtools/engine/EngineTouchTest.h"
#include "devtools/engine/ParticleTest.h"
#include "devtools/graphics/BatchRendererTest.h"
#include "devtools/graphics/ImageTest.h"
#include "devtools/graphics/MountSpriteTest.h"
#include "devtools/graphics/PlayerSpriteTest.h"
#include "devtools/graphics/PrimitiveTest.h"
#include "devtools/graphics/RenderTargetTest.h"
#include "devtools/graphics/SpriteTest.h"
#include "devtools/graphics/TransformTest.h"
#include "devtools/navigator/QVTestLayer.h"
#include "engine/graphics/QVCamera.h"
#include "game/world/figure/MountSprite.h"
#include "libs/uiExtension/ScrollLayer.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/particle/ParticleNode.h"
#include "tests/support/TestScenes.h"

using engine::LogCapture;
using engine::TestDriver;

namespace {

class EngineScenes : public TestScenes {
protected:
    /// Touches all that is in the menus of each scene, and leaves it in the middle of the last thing.
    template <class... Scenes>
    static void touchAll() {
        // The fold over the comma operator runs the scenes one after another in the order of the
        // template arguments, all inside one check.
        expectNothingStays([] { (touchAllOf<Scenes>(), ...); });
        EXPECT_TRUE(TAVNetwork::instance()->isIdle()) << "asks a server that isn't there";
    }

private:
    template <class Scene>
    static void touchAllOf() {
        // Adds the scene's name to each failure below, which could otherwise come from any scene
        // of the list.
        SCOPED_TRACE(Scene::getName());
        const Scene* opened = open<Scene>();
        QVTestManager::instance()->getNavigationLayer()->removeFromParent();  // its menu leads away
        const std::string picture = std::string("TestScenes ") + Scene::getName();
        Screen::picture(picture);
        int touched = 0;
        // The items are collected once, before the first tap, so entries that a tap adds are not
        // touched in turn.
        for (engine::MenuItem* item : shown<engine::MenuItem>(opened)) {
            TestDriver::tap(item);
            Screen::picture(picture + " " + std::to_string(++touched));
        }
        // An item that led to another scene would have left the remaining taps to a scene that is
        // no longer running.
        EXPECT_EQ(engine::Director::instance()->runningScene(), opened);
    }
};

}  // namespace

TEST_F(EngineScenes, TestTheEngineAndLeaveNothingBehind) {
    touchAll<EngineActionTest, EngineButtonTest, EngineCameraTest, EngineGuiTest, EngineLayerTest,
             EngineScrollTest, EngineSpriteTest, EngineTouchTest, ParticleTest>();
}

TEST_F(EngineScenes, StartEachActionInTheMiddle) {
    // Where each action has to end, with plain size and full opacity unless a case says otherwise.
    // The button starts at 240, 400, so a move by 100 and 150 ends at 340, 550. testMove stands
    // here twice, because a second run has to start from the middle again and not go on to 440,
    // 700.
    const struct {
        const char* entry;
        engine::Point end;
        float scale = 1;
        int opacity = 255;
    } cases[] = {
        {"testMove", {340, 550}},       {"testMove", {340, 550}},       {"testMoveTo", {100, 150}},
        {"testJump", {340, 550}},       {"testBezier", {240, 400}},     {"testScale", {240, 400}, 1.5F},
        {"testFiniteTime", {240, 400}}, {"testFade", {240, 400}, 1, 0}, {"testNode", {240, 400}}};
    constexpr float kFrame = 0.2F;  // in a hurry
    open<EngineActionTest>();
    for (const auto& each : cases) {
        SCOPED_TRACE(each.entry);
        Screen::press(each.entry);
        // Twenty frames of 0.2 seconds make four seconds, in which each action has to reach its
        // end.
        TestDriver::frames(20, kFrame);
        // Looked up anew in each round, so the checks apply to the button that is in front after
        // this press.
        const auto* node = Screen::foremost<engine::Button>();
        ASSERT_TRUE(node);
        EXPECT_NEAR((node->position() - each.end).length(), 0, 0.01);
        EXPECT_FLOAT_EQ(node->scale(), each.scale);
        EXPECT_EQ(node->opacity(), each.opacity);
    }
}

TEST_F(EngineScenes, DisableAButtonByTheSecondPress) {
    open<EngineButtonTest>()->subTestSelected("SIMPLE");
    const auto* button = Screen::foremost<engine::Button>();
    Screen::press("Test");
    EXPECT_EQ(button->state(), engine::ControlState::Selected);
    Screen::press("Test");
    EXPECT_EQ(button->state(), engine::ControlState::Disabled);
    // Begins after the second press, so a line logged while the button still reacted doesn't spoil
    // the check of the third.
    const LogCapture log;
    Screen::press("Test");
    EXPECT_FALSE(log.has("try to changeButtonState"));
}

TEST_F(EngineScenes, ScrollFromTheTop) {
    open<EngineScrollTest>()->subTestSelected("topDown");
    const auto* view = Screen::all<engine::ScrollView>().front();
    // The offset is -580. As y grows upward, content that is taller than its view has to be pushed
    // down by the difference for its top to show.
    EXPECT_EQ(view->contentOffset(), engine::Point(0, 400 - 980));
}

TEST_F(EngineScenes, TurnPagesByASwipeAlthoughPopupsLieOnThem) {
    open<EngineLayerTest>()->subTestSelected("ScrollLayer");
    const auto* pages = Screen::foremost<ScrollLayer>();
    // The first swipe goes left and has to end on page 2. The next two go right and lead back over
    // page 1 to page 0.
    for (const unsigned page : {2, 1, 0}) {
        const float way = page == 2 ? -200 : 200;
        TestDriver::frames(30);
        TestDriver::touchDown(240, 600);
        // The finger moves in three parts, as a real one would. To the left it passes 180 and 120
        // before it arrives at 40.
        for (const float part : {0.3F, 0.6F, 1.F}) TestDriver::touchMove(240 + way * part, 600);
        TestDriver::touchUp(240 + way, 600);
        TestDriver::frames(30);
        EXPECT_EQ(pages->getCurrentScreen(), page);
    }
}

TEST_F(EngineScenes, LetTouchesThroughOnceTheConsoleIsClosed) {
    open<EngineTouchTest>();
    const LogCapture log;
    // The same spot is tapped before and after the console is closed, so only the console can make
    // the difference.
    TestDriver::tap(240, 20);
    EXPECT_FALSE(log.has("onTouchBegan"));
    TestDriver::tap(450, 770);  // the close button
    TestDriver::tap(240, 20);
    EXPECT_TRUE(log.has("onTouchEnded"));
}

TEST_F(EngineScenes, ShowOneEmitterAtATime) {
    open<ParticleTest>();
    // Each emitter has to replace the one before, and pressing "Fire" a second time must not add
    // another.
    for (const char* emitter : {"Snow", "Star", "Radius", "Fire", "Fire"}) Screen::press(emitter);
    EXPECT_EQ(Screen::all<engine::ParticleNode>().size(), 1);

    Screen::press("MovingFire");
    // The four moving ones join the emitter that was already there, and after 70 frames only that
    // one is left.
    EXPECT_EQ(Screen::all<engine::ParticleNode>().size(), 1 + 4);
    TestDriver::frames(70);
    EXPECT_EQ(Screen::all<engine::ParticleNode>().size(), 1) << "they have arrived";

    // Files are now looked for in another place, so the emitter's file can't be found. The scene
    // has to log this and keep exactly one emitter.
    engine::Files::setPackageRoot(".");
    const LogCapture log;
    Screen::press("Radius");
    EXPECT_TRUE(log.has("emitter not found [test/gui/Published-iOS/ParticleRadTest.paneli]"));
    EXPECT_EQ(Screen::all<engine::ParticleNode>().size(), 1);
}

TEST_F(EngineScenes, TestTheGraphicsAndLeaveNothingBehind) {
    touchAll<BatchRendererTest, TransformTest, RenderTargetTest, PrimitiveTest, ImageTest, MountSpriteTest,
             PlayerSpriteTest, SpriteTest>();
}

TEST_F(EngineScenes, CountTheInstancesOfTheBatch) {
    open<BatchRendererTest>();
    EXPECT_TRUE(Screen::shows("Instance Count: 50"));
    Screen::press("+25 instance");
    EXPECT_TRUE(Screen::shows("Instance Count: 75"));
    // From 75 the presses lead to 50, 25 and 0, and the fourth must leave the count at 0 and not
    // take it below.
    for (int i = 0; i < 4; i++) Screen::press("-25 instance");
    EXPECT_TRUE(Screen::shows("Instance Count: 0"));
}

TEST_F(EngineScenes, AddARiderByEachPress) {
    open<MountSpriteTest>();
    Screen::press("createMountSprite");
    Screen::press("createMountSprite");
    EXPECT_EQ(Screen::all<MountSprite>().size(), 2);
}

TEST_F(EngineScenes, SwitchTheAnimationsOfAllRidersAndMoveThemWithTheCamera) {
    open<PlayerSpriteTest>();
    // Searched anew at each use, so the checks after "<-Test" look at the riders that are there
    // then.
    const auto riders = [] { return Screen::all<QVPlayerSprite>(); };
    ASSERT_EQ(riders().size(), 10);
    Screen::press("<-Ani");
    // A step back from the first animation wraps round to the last, whose index depends on the
    // resources. It is therefore read from one rider and compared with another and with the label.
    const int last = riders().front()->getCurrentAnimationIndex();
    EXPECT_GT(last, 0) << "the last comes before the first";
    EXPECT_EQ(riders().back()->getCurrentAnimationIndex(), last);
    EXPECT_TRUE(Screen::shows("Ani Index:" + std::to_string(last)));
    Screen::press("<-Test");
    EXPECT_EQ(riders().size(), 10);
    EXPECT_TRUE(Screen::shows("Ani Index:0"));

    const engine::Point before = riders().front()->toWorldSpace({});
    TestDriver::touchDown(240, 600);
    TestDriver::touchMove(270, 640);
    TestDriver::touchUp(270, 640);
    TestDriver::frames(2);
    // The finger went from 240, 600 to 270, 640, so the riders have to follow by 30 and 40.
    EXPECT_EQ(riders().front()->toWorldSpace({}), before + engine::Point(30, 40));
    // The camera is shared by the whole program, so the drag would otherwise shift the scenes of
    // later tests.
    QVCamera::instance()->reset();
}
