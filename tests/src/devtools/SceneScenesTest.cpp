/*
 * Drives the developers' scenes as a tester would: a scene is opened, entries are chosen by name
 * or pressed by label, and then the running scene, the nodes on the screen or the captured log are
 * checked. The Director's running scene is the state that ties the steps together, so each press
 * acts on whatever the step before it left there. Game singletons such as CLoginContext and CWorld
 * are filled before the game's own scenes are opened from the list. The last test uses no scene at
 * all and lets two script objects fight.
 */
#include <gmock/gmock.h>

#include <set>
#include <typeinfo>

#include "devtools/mock/TAVMock.h"
#include "devtools/navigator/QVTestLayer.h"
#include "devtools/scene/AllSceneTest.h"
#include "devtools/scene/LayerTest.h"
#include "devtools/scene/SceneTest.h"
#include "devtools/scene/ScriptCustomClassTest.h"
#include "devtools/scene/ScriptMonster.h"
#include "devtools/scene/ScriptPlayer.h"
#include "devtools/scene/ScrollTextTest.h"
#include "devtools/scene/SpriteClipTest.h"
#include "devtools/scene/SpriteImageNewcleanTest.h"
#include "devtools/scene/SpriteImageViewTest.h"
#include "devtools/scene/TestLayer.h"
#include "devtools/scene/TouchPriorityTest.h"
#include "devtools/scene/TransitionTestScene.h"
#include "game/data/login/TAVRegion.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/tree/GradientLayer.h"
#include "platform/engine/tree/Transition.h"
#include "tests/support/TestScenes.h"

using engine::Director;
using engine::TestDriver;

namespace {

class SceneScenes : public TestScenes {
protected:
    // The cast also accepts subclasses, so asking for engine::Transition matches every kind of
    // transition. With no running scene it yields null, hence false.
    template <class Kind>
    static bool isRunning() {
        return dynamic_cast<Kind*>(Director::instance()->runningScene());
    }
};

}  // namespace

TEST_F(SceneScenes, LeaveNothingBehind) {
    expectNothingStays([] {
        pressAll<ScrollTextTest>();
        pressAll<SpriteClipTest>();
        pressAll<SpriteImageNewcleanTest>();
        pressAll<SpriteImageViewTest>();
        pressAll<TouchPriorityTest>();
        pressAll<LayerTest>();
        pressAll<SceneTest>();
        pressAll<ScriptCustomClassTest>();
    });
}

TEST_F(SceneScenes, StackMenusUntilTheNextSubTest) {
    auto* scene = open<TouchPriorityTest>();
    // This opens the first menu; Apple and Kiwi each add one while the earlier ones stay.
    scene->subTestSelected("MULTITABLEVIEW");
    Screen::press("Apple");
    Screen::press("Kiwi");
    std::vector<engine::Point> places;
    for (const MenuPopupView* menu : Screen::all<MenuPopupView>()) places.push_back(menu->position());
    // ElementsAre fixes count and order as well as the places: three menus, each 12 further on
    // both axes, from -30 over -18 to -6.
    EXPECT_THAT(places, testing::ElementsAre(engine::Point(-30, -30), engine::Point(-18, -18),
                                             engine::Point(-6, -6)));

    // The three stacked menus must go when another sub test begins, so a single one is left at the
    // end.
    scene->subTestSelected("multiColumnTableView");
    const engine::LogCapture log;
    Screen::press("a1");
    EXPECT_TRUE(log.has("a1 pressed"));
    EXPECT_EQ(Screen::all<MenuPopupView>().size(), 1);
}

TEST_F(SceneScenes, ReplaceALayerUnderTheWayBack) {
    open<LayerTest>();
    // Kept as a value, because the layer it is read from is about to be replaced.
    const engine::Color4 colour = Screen::foremost<engine::GradientLayer>()->end();
    const std::string replace = "Replace Layer \n\n The background \ncolor should \nchange";
    Screen::press(replace);
    // The second press has to find the button again on the layer that the first one put in. If
    // layers piled up instead, the count of TestLayer below would exceed one.
    Screen::press(replace);
    EXPECT_EQ(Screen::all<TestLayer>().size(), 1);
    EXPECT_NE(Screen::foremost<engine::GradientLayer>()->end(), colour);
    EXPECT_EQ(Screen::all<QVTestLayer>().size(), 1);
}

TEST_F(SceneScenes, ChangeInSevenWays) {
    constexpr int kFramesOfTransition = 70;
    open<SceneTest>();
    Screen::press("Start Replace Scene");
    TestDriver::frames(kFramesOfTransition);
    ASSERT_TRUE(isRunning<TransitionTestScene>());
    Screen::picture("TestScenes Transition");

    // The objects behind typeid last until the program ends, so these pointers stay valid after
    // the transitions themselves are gone.
    std::vector<const std::type_info*> kinds;
    for (int i = 0; i < 8; i++) {
        Screen::press("Replace with transition");
        ASSERT_TRUE(isRunning<engine::Transition>());
        kinds.push_back(&typeid(*Director::instance()->runningScene()));
        // Lets the transition run out, so the next press meets the button of the new scene and not
        // a change under way.
        TestDriver::frames(kFramesOfTransition);
    }
    // Eight presses show the length of the cycle: the eighth kind equals the first, so it repeats
    // after seven. Those seven hold only six different types.
    EXPECT_EQ(kinds[7], kinds[0]);
    EXPECT_EQ(std::set(kinds.begin(), kinds.end()).size(), 6) << "one comes twice";

    // A pushed scene leaves this one waiting below, so Close must bring back the very same object,
    // whereas Replace Scene must put another in its place.
    const engine::Scene* covered = Director::instance()->runningScene();
    Screen::press("Push Scene");
    Screen::picture("TestScenes Push");
    Screen::press("Close");
    EXPECT_EQ(Director::instance()->runningScene(), covered);
    Screen::press("Replace Scene");
    EXPECT_TRUE(isRunning<TransitionTestScene>());
    EXPECT_NE(Director::instance()->runningScene(), covered);
}

TEST_F(SceneScenes, OpenTheScenesOfTheGame) {
    std::vector<engine::Ref<TAVRegion>> regions;
    TAVMock::setupRegionInfo(regions);
    CLoginContext::instance()->setRegionList(regions);  // or the title asks for them
    // These entries leave the list running. Case matters: "World" does nothing here, while "world"
    // further down opens the world scene.
    for (const char* nothing : {"ResUpdate", "charList", "login", "World"}) {
        open<AllSceneTest>()->subTestSelected(nothing);
        TestDriver::frame();
        EXPECT_TRUE(isRunning<AllSceneTest>()) << nothing;
    }
    Screen::press("Login");
    EXPECT_TRUE(isRunning<TAVLoginScene>());
    TAVMock::setupWorld();
    // Holding a reference keeps the old player alive, so a new one can't get the same address and
    // make the comparison below meaningless.
    const engine::Ref<CPlayer> another = CWorld::instance()->getMyPlayer();
    open<AllSceneTest>();
    Screen::press("world");
    Screen::picture("TestScenes AllScene world");
    EXPECT_TRUE(isRunning<TAVWorldScene>());
    EXPECT_NE(CWorld::instance()->getMyPlayer(), another) << "whose name would stay over the new one";
    EXPECT_TRUE(TAVNetwork::instance()->isIdle());
    // The context is a singleton and would carry the regions into later tests.
    CLoginContext::instance()->clear();
}

TEST(ScriptClasses, FightEachOther) {
    const auto player = ScriptPlayer::create();
    const auto monster = ScriptMonster::create();
    player->setName("Ann");
    monster->name = "Wolf";
    const engine::LogCapture log;
    player->attack(*monster);
    monster->bite(*player);
    monster->bite(*player);
    player->printAttributes();
    monster->printAttributes();
    // One attack leaves the monster at -10 and two bites leave the player at -20, which fits a
    // start of 0 and 10 for each hit. Nothing stops HP at zero.
    EXPECT_THAT(log.texts(), testing::ElementsAre("Ann attack Wolf!", "Wolf bite Ann!", "Wolf bite Ann!",
                                                  "Player Level:0, HP:-20.000000, Name:Ann",
                                                  "Monster Level:0, HP:-10.000000, Name:Wolf"));
}
