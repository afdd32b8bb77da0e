/*
 * Plays the developers' battle scenes in simulated time and checks how they end. Each test opens a
 * scene, lets frames pass until TAVAniControlProcessor has no control left or some condition
 * holds, and then reads TAVBattle, the layout or the screen. These are singletons shared by all
 * scenes, so the fixture clears them after each test, and one test checks that a scene cut short
 * doesn't disturb the next. Touches go through the battle layout, which turns a position number
 * into a place on the screen.
 */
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
#include "engine/util/QVConfigManager.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleIndicatorLayer.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/world/CWorld.h"
#include "tests/support/EnterMap.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

namespace {

/// The developers' scenes of fights, with the packed world and no server.
class BattleScenes : public ViewTest {
protected:
    BattleScenes() {
        openPackedWorld();
        QVConfigManager::instance()->setInverseContentScale(1);
    }
    ~BattleScenes() override {
        // The battle scene leaves first, with a frame to complete the change, so that it no longer
        // runs when the controls, the battle, the map and the world are taken away in turn.
        engine::Director::instance()->replaceScene(scene);
        engine::TestDriver::frame();
        TAVAniControlProcessor::instance()->cleanup();
        TAVBattle::instance()->clear();
        leaveMap();
        closePackedWorld();
    }

    template <class Scene>
    static Scene* open() {
        // The local reference ends with this method. The returned pointer stays good while the
        // Director keeps the scene, so it must not be used after the next open.
        const engine::Ref<Scene> opened = engine::adopt(Scene::create());
        engine::Director::instance()->replaceScene(opened);
        engine::TestDriver::frames(2);
        return opened;
    }

    static void touch(int position) {
        // Needs a scene that has set up the layout, as the touch area is fetched by position
        // number.
        const engine::Point place = TAVBattleLayout::instance()->getTouchArea(position)->centre();
        engine::TestDriver::tap(place.x, place.y);
    }

    static constexpr float kFrame = 0.05F;  // in a hurry

    /// Until all is over. The seconds that it took.
    static float playToTheEnd() {
        constexpr float kTooLong = 60;
        float seconds = 0;
        // At least one frame runs before the first check, so even an idle processor gives 0.05
        // seconds. Callers compare with 0.5 or 1 to tell a real animation from nothing. After 60
        // simulated seconds the loop gives up, so a stuck control fails the test instead of
        // hanging it.
        do {
            engine::TestDriver::frame(kFrame);
            seconds += kFrame;
        } while (!TAVAniControlProcessor::instance()->isAllControlEnded() && seconds < kTooLong);
        EXPECT_LT(seconds, kTooLong) << "it never ends";
        return seconds;
    }

    /// False when it doesn't happen within five minutes.
    static bool playUntil(const std::function<bool()>& hasHappened) {
        constexpr float kTooLong = 300;
        // The condition is checked before each frame, so one that already holds costs no time. The
        // limit comes to about 300 / 0.05 = 6000 frames.
        for (float seconds = 0; seconds < kTooLong; seconds += kFrame) {
            if (hasHappened()) return true;
            engine::TestDriver::frame(kFrame);
        }
        return false;
    }

    template <class Scene>
    static void watch() {
        SCOPED_TRACE(Scene::getName());
        open<Scene>();
        // The scene is left open, which lets a test look at the battle's models afterwards.
        EXPECT_GT(playToTheEnd(), 0.5F);
    }
};

/// Whole fights. A suite of their own runs beside the others.
class FightScenes : public BattleScenes {};

}  // namespace

TEST_F(BattleScenes, PlayTheirStepsToTheEnd) {
    watch<BattleAniCatchPetTest>();
    EXPECT_FALSE(TAVBattle::instance()->getModel(5)->getBattleSprite()) << "it is caught";
    watch<BattleAniCriticalMissBlockTest>();
    watch<BattleAniDieAndResurrectTest>();
    EXPECT_TRUE(TAVBattle::instance()->getModel(14)->getBattleSprite()) << "it stands again";
    watch<BattleAniGeneralActionTest>();
    watch<BattleAniMoveInAndEscapeTest>();
    watch<BattleAniRecoverHPMPTest>();
    watch<BattleAniTestMelee>();
    watch<BattleAniTestMeleeSkill>();
    watch<BattleAniTestRange>();
    watch<BattleAniTestRangeFixPoint>();
}

TEST_F(BattleScenes, PlayFromTheStartWheneverTheyOpen) {
    open<BattleAniTestMelee>();
    const float seconds = playToTheEnd();
    open<BattleAniTestRange>();
    // Half a simulated second, 10 x 0.05, cuts the second scene off in the middle. Controls left
    // over from it would lengthen or upset the third run, which must take about as long as the
    // first.
    engine::TestDriver::frames(10, kFrame);
    open<BattleAniTestMelee>();
    EXPECT_NEAR(playToTheEnd(), seconds, 2);
}

TEST_F(BattleScenes, PlayWhatServersTell) {
    auto* test = open<AniControlParseTest>();
    // The blank at the end of many labels is part of the name.
    for (const char* label :
         {"火球术 ", "火球术2 ", "Arrow", "碎冰 ", "暴风雪 ", "顺劈斩 ", "方阵守护 ", "旋风斩 ", "抓宠成功 ",
          "抓宠失败 ", "使用物品 ", "逃跑成功 ", "Normal Attack"}) {
        SCOPED_TRACE(label);
        test->subTestSelected(label);
        EXPECT_GT(playToTheEnd(), 0.5F);
    }
    test->subTestSelected("抓宠成功 ");
    // The message is waited for while the steps play, as it needn't be on the screen any more when
    // they are over.
    EXPECT_TRUE(playUntil([] { return Screen::showsPart("捕捉到赤虫"); }));
}

TEST_F(BattleScenes, MarkAllRangesInACircle) {
    auto* test = open<BattleCursorTest>();
    const engine::Node* target = Screen::foremost<TAVBattleIndicatorLayer>()->children().begin()->get();
    // Copied before the press: a touch that fell through the menu to the field would move the
    // target.
    const engine::Point place = target->position();
    Screen::press("[+]Range");
    EXPECT_EQ(target->position(), place) << "the field below the menu wasn't touched";
    test->subTestSelected("[-]range");
    test->subTestSelected("[-]range");
    // The range runs in a circle from 1 to 25. Two steps down pass below 1 and come out at 25; 25
    // steps up go once round to 25 again, and one more gives 1.
    EXPECT_EQ(test->getRange(), 25);
    for (int i = 0; i < 25; i++) test->subTestSelected("[+]range");
    EXPECT_EQ(test->getRange(), 25);
    test->subTestSelected("[+]range");
    EXPECT_EQ(test->getRange(), 1);
}

TEST_F(BattleScenes, AnswerTouchesOnTheField) {
    open<BattleLayoutTest>();
    auto* layout = Screen::foremost<BattleLayoutTestLayer>();
    touch(13);
    EXPECT_EQ(layout->getSelectedPosition(), 13);
    // A corner outside the touch areas: the selection is dropped and reads -1.
    engine::TestDriver::tap(5, 795);
    EXPECT_EQ(layout->getSelectedPosition(), -1);

    open<BattleStatusTest>();
    touch(0);
    EXPECT_TRUE(Screen::shows("Player 4"));
    // The second touch on the same position takes the information away again.
    touch(0);
    EXPECT_FALSE(Screen::shows("Player 4"));

    open<BattleDamageNumberTest>();
    playToTheEnd();
    touch(0);
    // Everything had ended before the touch, so a control that is still running must come from it.
    EXPECT_FALSE(TAVAniControlProcessor::instance()->isAllControlEnded());
}

TEST_F(FightScenes, ShowTheBattleScreenAndItsParts) {
    open<BattleMainViewTest>();
    for (const char* label : {"1PlayerAnime", "showMain", "1PlayerAnime", "test1Player"}) {
        Screen::press(label);
        engine::TestDriver::frames(200);
    }
    auto* controls = open<BattleUITest>();
    // Selected one after another without a frame between them, so each must cope with the state
    // the last one left.
    for (const char* label : {"Clear", "ChangeState", "SetRound", "MenuTableSetter", "ShowBattleMenu",
                              "ShowPetBattle", "ConfirmPanel"})
        controls->subTestSelected(label);
    open<ControlProcessorTest>();
    for (const char* label : {"start", "win", "lose", "anim"}) {
        SCOPED_TRACE(label);
        Screen::press(label);
        EXPECT_GT(playToTheEnd(), 1);
    }
}

TEST_F(FightScenes, FightTwoRoundsByTouch) {
    TAVBattle* battle = TAVBattle::instance();
    auto* test = open<DemoBattleTest>();
    for (const char* label : {"PVEBattle1", "DemoBattle1", "DemoBattle2"}) {
        SCOPED_TRACE(label);
        test->subTestSelected(label);
        playToTheEnd();
        // The opening has played, but the fight must still be waiting for a touch.
        EXPECT_FALSE(battle->getIsEnd());
        for (int round = 0; round < 2; round++) {
            // The target is asked for in each round, because the first enemy may be another one
            // after the fight has moved on.
            touch(battle->getFirstEnemyPos());
            EXPECT_GT(playToTheEnd(), 1);
        }
        EXPECT_TRUE(battle->getIsEnd());
    }
}

TEST_F(FightScenes, FightToTheEndWithoutServers) {
    TAVBattleHistory::instance()->setAuto(true);
    const engine::Scene* test = open<LocalBattleTest>();
    engine::TestDriver::frames(400);
    // The fight shows its end by leaving the scene. The pointer is only compared and never
    // followed, so it doesn't matter that the scene may be gone.
    EXPECT_TRUE(playUntil([&] { return engine::Director::instance()->runningScene() != test; }));
    EXPECT_TRUE(TAVBattle::instance()->getIsEnd());
    // The history is a singleton, so the setting is put back. The checks above are EXPECTs, which
    // let this line run even when they fail.
    TAVBattleHistory::instance()->setAuto(false);
}

TEST_F(FightScenes, PlayARecordedFight) {
    open<BattleRecordTest>();
    // The data has to be there before play is pressed.
    Screen::press("initData");
    Screen::press("play");
    engine::TestDriver::frames(400);
    // Reaching round 2 shows that the record goes on past its first round.
    EXPECT_TRUE(playUntil([] { return TAVBattle::instance()->getRound() >= 2; }));
}
