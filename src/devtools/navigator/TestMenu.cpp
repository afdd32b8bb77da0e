/*
 * Fills the tree of QVTestManager from a fixed table and shows its first level under the
 * navigation bar. Each row of kTests pairs a test's name with a function that creates its scene.
 * setupTests() passes the rows to addTest(), which makes the groups named in them. No test scene
 * is created by this: the function is called when a button leads to moveToTestNode(). A new test
 * needs its header above and a row in the table.
 */
#include "devtools/navigator/TestMenu.h"

#include "devtools/battle/AniControlParseTest.h"
#include "devtools/battle/BattleAniCatchPetTest.h"
#include "devtools/battle/BattleAniCriticalMissBlockTest.h"
#include "devtools/battle/BattleAniDieAndResurrectTest.h"
#include "devtools/battle/BattleAniGeneralActionTest.h"
#include "devtools/battle/BattleAniMoveInAndEscapeTest.h"
#include "devtools/battle/BattleAniRecoverHPMPTest.h"
#include "devtools/battle/BattleAniTestMelee.h"
#include "devtools/battle/BattleAniTestMeleeSkill.h"
#include "devtools/battle/BattleAniTestRange.h"
#include "devtools/battle/BattleAniTestRangeFixPoint.h"
#include "devtools/battle/BattleCursorTest.h"
#include "devtools/battle/BattleDamageNumberTest.h"
#include "devtools/battle/BattleLayoutTest.h"
#include "devtools/battle/BattleMainViewTest.h"
#include "devtools/battle/BattleRecordTest.h"
#include "devtools/battle/BattleStatusTest.h"
#include "devtools/battle/BattleUITest.h"
#include "devtools/battle/ControlProcessorTest.h"
#include "devtools/battle/DemoBattleTest.h"
#include "devtools/battle/LocalBattleTest.h"
#include "devtools/console/CheatViewTest.h"
#include "devtools/console/MsgConsoleTest.h"
#include "devtools/data/AnimViewerTest.h"
#include "devtools/data/AudioTest.h"
#include "devtools/data/BigFileTest.h"
#include "devtools/data/CResTest.h"
#include "devtools/data/DataTest.h"
#include "devtools/data/NetworkTest.h"
#include "devtools/data/QueueTest.h"
#include "devtools/data/ResUpdateViewTest.h"
#include "devtools/data/SimpleTest.h"
#include "devtools/engine/EngineActionTest.h"
#include "devtools/engine/EngineButtonTest.h"
#include "devtools/engine/EngineCameraTest.h"
#include "devtools/engine/EngineGuiTest.h"
#include "devtools/engine/EngineLayerTest.h"
#include "devtools/engine/EngineScrollTest.h"
#include "devtools/engine/EngineSpriteTest.h"
#include "devtools/engine/EngineTouchTest.h"
#include "devtools/engine/ParticleTest.h"
#include "devtools/event/EventHelperTest.h"
#include "devtools/event/GameEventTest.h"
#include "devtools/graphics/BatchRendererTest.h"
#include "devtools/graphics/ImageTest.h"
#include "devtools/graphics/MountSpriteTest.h"
#include "devtools/graphics/PlayerSpriteTest.h"
#include "devtools/graphics/PrimitiveTest.h"
#include "devtools/graphics/RenderTargetTest.h"
#include "devtools/graphics/SpriteTest.h"
#include "devtools/graphics/TransformTest.h"
#include "devtools/map/CWorldTest.h"
#include "devtools/map/MapRenderTest.h"
#include "devtools/map/MovementTest.h"
#include "devtools/navigator/QVTestLayer.h"
#include "devtools/navigator/QVTestManager.h"
#include "devtools/navigator/QVTestMenuLayer.h"
#include "devtools/scene/AllSceneTest.h"
#include "devtools/scene/LayerTest.h"
#include "devtools/scene/SceneTest.h"
#include "devtools/scene/ScriptCustomClassTest.h"
#include "devtools/scene/ScrollTextTest.h"
#include "devtools/scene/SpriteClipTest.h"
#include "devtools/scene/SpriteImageViewTest.h"
#include "devtools/scene/TouchPriorityTest.h"
#include "devtools/screen/BlessingTest.h"
#include "devtools/screen/CellNearbyPlayerListTest.h"
#include "devtools/screen/ChatViewTest.h"
#include "devtools/screen/ConfirmViewTest.h"
#include "devtools/screen/DungeonViewTest.h"
#include "devtools/screen/EventGUITest.h"
#include "devtools/screen/ForgeTest.h"
#include "devtools/screen/GuildTest.h"
#include "devtools/screen/ItemSearchTest.h"
#include "devtools/screen/ItemUITest.h"
#include "devtools/screen/MissionAniTest.h"
#include "devtools/screen/MissionViewTest.h"
#include "devtools/screen/NewWorldViewTest.h"
#include "devtools/screen/OnlineRewardTest.h"
#include "devtools/screen/PetEvolutionAniTest.h"
#include "devtools/screen/PetViewTest.h"
#include "devtools/screen/PetWikiTest.h"
#include "devtools/screen/PlayerItemInfoTest.h"
#include "devtools/screen/PlayerViewTest.h"
#include "devtools/screen/PrayAniTest.h"
#include "devtools/screen/RanklistTest.h"
#include "devtools/screen/SNSTest.h"
#include "devtools/screen/ScheduleTest.h"
#include "devtools/screen/SettingViewTest.h"
#include "devtools/screen/ShopTest.h"
#include "devtools/screen/SpeakerTest.h"
#include "devtools/screen/TradeViewTest.h"
#include "devtools/screen/TutorialsTest.h"
#include "devtools/screen/WorldMapTest.h"
#include "devtools/unitTest/MassUnitTest.h"
#include "devtools/widget/BarTest.h"
#include "devtools/widget/DemoPopupTest.h"
#include "devtools/widget/FullViewTest.h"
#include "devtools/widget/GUITest.h"
#include "devtools/widget/IconLabelTest.h"
#include "devtools/widget/LoadingBarTest.h"
#include "devtools/widget/PanelTest.h"
#include "devtools/widget/PopupTest.h"
#include "devtools/widget/RichTextTest.h"
#include "devtools/widget/TAVViewTest.h"
#include "devtools/widget/TabTest.h"
#include "devtools/widget/TableViewTest.h"
#include "devtools/widget/TestHelperUITest.h"
#include "devtools/widget/ToastTextTest.h"
#include "devtools/widget/ViewBehaviorTest.h"
#include "devtools/widget/ViewHelperTest.h"
#include "platform/engine/base/Log.h"

namespace {

// A row of the table. Both members are plain pointers, so the constexpr entry() can return it.
// addTest() turns them into a std::string and a std::function.
struct Entry {
    // The path in the tree, with dots between the levels. Only the pointer is kept, so getName()
    // must return text that lasts until setupTests() has read it, as a string literal does. Two
    // rows with the same name share one node, and the later row's factory wins.
    const char* name;
    // moveToTestNode() adopts the result, so each call must give a scene that the caller may own.
    // On null the scene shown before stays, though the camera has been reset by then.
    engine::Scene* (*create)();
};

// Makes the row of one test class: for BarTest, the text from BarTest::getName() and a function
// that calls BarTest::create(). A class that lacks one of the two stops the build at its row, not
// the program at run time.
template <class Test>
constexpr Entry entry() {
    // Without a capture the lambda converts to the plain function pointer that Entry holds; with
    // one it wouldn't. Its written return type matters as well: a create() that returns a pointer
    // to its own class has another function type than Entry::create, so the conversion to
    // engine::Scene* has to happen inside the lambda. For this the compiler must know that the
    // class derives from Scene, and a forward declaration of the test wouldn't do.
    return {Test::getName(), []() -> engine::Scene* { return Test::create(); }};
}

// Levels show their entries in this order, from below.
const Entry kTests[] = {
    entry<MountSpriteTest>(),
    entry<BattleRecordTest>(),
    entry<ViewHelperTest>(),
    entry<WorldMapTest>(),
    entry<TutorialsTest>(),
    entry<BlessingTest>(),
    entry<ScheduleTest>(),
    entry<ForgeTest>(),
    entry<PlayerItemInfoTest>(),
    entry<SpriteClipTest>(),
    entry<AudioTest>(),
    entry<BigFileTest>(),
    entry<BatchRendererTest>(),
    entry<GUITest>(),
    entry<ImageTest>(),
    entry<LayerTest>(),
    entry<ScriptCustomClassTest>(),
    entry<AnimViewerTest>(),
    entry<MsgConsoleTest>(),
    entry<MapRenderTest>(),
    entry<MassUnitTest>(),
    entry<NetworkTest>(),
    entry<PlayerSpriteTest>(),
    entry<PrimitiveTest>(),
    entry<RenderTargetTest>(),
    entry<SceneTest>(),
    entry<SpriteTest>(),
    entry<TransformTest>(),
    entry<SimpleTest>(),
    entry<AllSceneTest>(),
    entry<PetEvolutionAniTest>(),
    entry<RanklistTest>(),
    entry<GuildTest>(),
    entry<OnlineRewardTest>(),
    entry<BarTest>(),
    entry<FullViewTest>(),
    entry<PetViewTest>(),
    entry<DungeonViewTest>(),
    entry<PlayerViewTest>(),
    entry<TradeViewTest>(),
    entry<ChatViewTest>(),
    entry<NewWorldViewTest>(),
    entry<PopupTest>(),
    entry<TabTest>(),
    entry<TableViewTest>(),
    entry<ToastTextTest>(),
    entry<TAVViewTest>(),
    entry<RichTextTest>(),
    entry<ScrollTextTest>(),
    entry<SpriteImageViewTest>(),
    entry<IconLabelTest>(),
    entry<TouchPriorityTest>(),
    entry<ViewBehaviorTest>(),
    entry<TestHelperUITest>(),
    entry<LoadingBarTest>(),
    entry<DataTest>(),
    entry<SettingViewTest>(),
    entry<PetWikiTest>(),
    entry<SpeakerTest>(),
    entry<ItemSearchTest>(),
    entry<SNSTest>(),
    entry<ShopTest>(),
    entry<ItemUITest>(),
    entry<AniControlParseTest>(),
    entry<BattleAniCatchPetTest>(),
    entry<BattleAniCriticalMissBlockTest>(),
    entry<BattleAniDieAndResurrectTest>(),
    entry<BattleAniGeneralActionTest>(),
    entry<BattleAniMoveInAndEscapeTest>(),
    entry<BattleAniRecoverHPMPTest>(),
    entry<BattleAniTestMelee>(),
    entry<BattleAniTestMeleeSkill>(),
    entry<BattleAniTestRange>(),
    entry<BattleAniTestRangeFixPoint>(),
    entry<BattleCursorTest>(),
    entry<BattleDamageNumberTest>(),
    entry<BattleLayoutTest>(),
    entry<BattleStatusTest>(),
    entry<DemoBattleTest>(),
    entry<LocalBattleTest>(),
    entry<ControlProcessorTest>(),
    entry<QueueTest>(),
    entry<ParticleTest>(),
    entry<EngineCameraTest>(),
    entry<EngineSpriteTest>(),
    entry<EngineGuiTest>(),
    entry<EngineTouchTest>(),
    entry<EngineScrollTest>(),
    entry<EngineActionTest>(),
    entry<EngineLayerTest>(),
    entry<EngineButtonTest>(),
    entry<CResTest>(),
    entry<CWorldTest>(),
    entry<MovementTest>(),
    entry<EventGUITest>(),
    entry<GameEventTest>(),
    entry<EventHelperTest>(),
    entry<DemoPopupTest>(),
    entry<BattleUITest>(),
    entry<BattleMainViewTest>(),
    entry<PanelTest>(),
    entry<CheatViewTest>(),
    entry<ResUpdateViewTest>(),
    entry<ConfirmViewTest>(),
    entry<CellNearbyPlayerListTest>(),
    entry<MissionViewTest>(),
    entry<MissionAniTest>(),
    entry<PrayAniTest>(),
};

}  // namespace

// Builds the root level into this scene itself, where showLevel() would create a scene and replace
// the running one. When the user comes back to the root later, moveToTestNode() shows a plain
// scene and doesn't create another TestMenu.
TestMenu::TestMenu() {
    // Must come first: the menu makes its buttons from the children that the root has at that
    // moment, and a test added later would have no button here.
    setupTests();
    // This also makes the root the head, and as the root has no parent, back() ends the game from
    // here. The returned Ref is gone after this line; the layer then lives on as a child of this
    // scene.
    addChild(QVTestLayer::createTestMenu());
    // Takes the manager's one bar out of the scene that had it, if any. The search is visible, as
    // on the levels from showLevel(); scenes of tests get the bar without it.
    QVTestManager::instance()->addNavigationBar(this, true);
    engine::log("TestMenu constructor is called!");
}

// The tests stay in the manager. This scene also goes away when a level or test replaces it, and
// clearing the tree here would take the nodes from under the place just opened.
TestMenu::~TestMenu() {
    engine::log("TestMenu destructor is called!");
}

// Running this again adds no second entries, because addTest() finds the known names and just sets
// their factories anew.
void TestMenu::setupTests() {
    // The order of the rows decides the order in a level, and a group stands where its first test
    // does. Rows named "A.x", "B" and "A.y" give the root the entries A and B, and A the entries x
    // and y. A row named just "A" would give that group a factory: its button would then open the
    // scene, and x and y could be reached only by a search.
    for (const Entry& test : kTests) QVTestManager::instance()->addTest(test.name, test.create);
}
