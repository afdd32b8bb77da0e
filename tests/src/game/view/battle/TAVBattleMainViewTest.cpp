/*
 * Drives the battle view with taps and button presses, and checks the plans, texts and events that
 * come of it. The fixture plays the part of the scene: it sets up a battle, notes the view's
 * events and answers PlanReady by moving the view to Wait. From there a test calls playAnimation
 * with the blows of a round, which changes the models' health and leads back to Plan. The battle's
 * end flag and result lead to End from any of these states.
 */
#include "game/view/battle/TAVBattleMainView.h"

#include <gmock/gmock.h>

#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleIndicatorLayer.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/QVPlanCatchPet.h"
#include "game/data/battle/QVPlanSwitchPet.h"
#include "game/data/battle/QVTargetPlan.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/tables/CGameData.h"
#include "game/view/battle/PanelBattle.h"
#include "game/view/battle/PanelBattleUIBtn.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CPlayer.h"
#include "game/world/TeamManager.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/input/KeyListener.h"
#include "tests/support/GameTables.h"
#include "tests/support/InABattle.h"
#include "tests/support/LearnedSkill.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/TeamOf.h"

using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;
using State = TAVBattle::BattleState;

namespace {

/// The player and his pet before two mushrooms, and what the view asks of its scene.
class TAVBattleMainViewTest : public InABattle {
protected:
    // The view takes the place of the stage that the base fixture has put in the scene.
    TAVBattleMainViewTest() { stage->removeFromParent(); }

    // Returns once the view asks for a plan, so a test that counts seconds starts with the full
    // time.
    void open(const TAVBattleData::ModelList& fighters, int32_t monsterGroup = 0,
              const TAVBattleData::ModelList& reserve = {}) {
        beginOpening(fighters, monsterGroup, reserve);
        waitFor(State::Plan);
    }
    // The same without the wait, for tests that act while the fight is still opening.
    void beginOpening(const TAVBattleData::ModelList& fighters, int32_t monsterGroup = 0,
                      const TAVBattleData::ModelList& reserve = {}) {
        begin(fighters, reserve);
        // Set before the view exists, because the group decides whether a tutorial starts; with
        // groups 1 and 185 one does.
        world->setCurrentBattleMonsterGroup(monsterGroup);
        view = TAVBattleMainView::create();
        ASSERT_TRUE(view);
        scene->addChild(view);
        view->setOnEventAction(view, [this](engine::Node*, void* event) {
            // The event comes as a pointer to a number, which is copied at once. The list grows
            // over the whole test, so those with several fights have to clear it or count on.
            events.push_back(*static_cast<int32_t*>(event));
            if (events.back() == TAVBattleMainView::PlanReady) view->changeState(State::Wait);
        });
        // Comes last, when the view is in the scene and its events are heard.
        view->setupForBattle();
    }
    void waitFor(State state) const {
        // 1200 frames at most, so a view that never gets there fails the expectation and doesn't
        // hang the test.
        constexpr int kTooLong = 20 * 60;
        for (int frame = 0; view->getState() != state && frame < kTooLong; ++frame)
            engine::TestDriver::frame();
        EXPECT_EQ(view->getState(), state);
    }

    static QVPlan* playersPlan() { return battle()->getPlan()->getPlayerPlan(); }
    static QVPlan* petsPlan() { return battle()->getPlan()->getPetPlan(); }

    const GameTables tables;
    // Keeps the view alive after removeFromParent, until the next opening replaces it.
    engine::Ref<TAVBattleMainView> view;
    std::vector<int> events;
};

}  // namespace

TEST_F(TAVBattleMainViewTest, AsksThePlayerAndThenHisPet) {
    open({myself(), pet(), fighter(4, 801), fighter(6, 802)});
    EXPECT_THAT(shownTexts(scene), Contains("第 1 回合 "));
    EXPECT_THAT(shownTexts(scene), Contains("捕捉"));
    engine::TestDriver::tap(100, 330);
    pressWhatSays("确定");
    ASSERT_TRUE(playersPlan());
    // The player's plan alone isn't enough: PlanReady comes once, after the pet has its plan too.
    EXPECT_FALSE(petsPlan());
    EXPECT_THAT(shownTexts(scene), Not(Contains("捕捉"))) << "pets don't";
    pressWhatSays("确定");
    ASSERT_TRUE(petsPlan());
    EXPECT_THAT(events, ElementsAre(TAVBattleMainView::PlanReady));
    EXPECT_THAT(shownTexts(scene), Not(Contains("确定")));

    // A blow names the attacker's place, the target's place and the change in health: the player
    // at 15 takes 30 from the 100 of the mushroom at 4.
    view->playAnimation(1, {blow(15, 4, -30)});
    waitFor(State::Plan);
    EXPECT_THAT(shownTexts(scene), Contains("第 2 回合 "));
    EXPECT_EQ(battle()->getModel(4)->getHP(), 70);
}

TEST_F(TAVBattleMainViewTest, AimsWhereThePlayerHasTappedLast) {
    constexpr int kFlame = 101;
    constexpr int kMyself = 15, kEnemy = 6, kNobody = 8;
    player->addSkill(learnedSkill(kFlame));
    // An enemy, an empty place and the player himself: each can be aimed at.
    for (const int target : {kEnemy, kNobody, kMyself}) {
        open({myself(kMyself), fighter(4, 801), fighter(kEnemy, 802)});
        pressWhatSays(learnedSkill(kFlame)->getSkill()->name);
        // Place 4 is tapped first every time, so the second tap has to replace a target that is
        // already chosen.
        for (const int place : {4, target}) {
            const engine::Point at = TAVBattleLayout::instance()->getTouchArea(place)->centre();
            engine::TestDriver::tap(at.x, at.y);
        }
        pressWhatSays("确定");
        const auto* plan = dynamic_cast<QVTargetPlan*>(playersPlan());
        ASSERT_TRUE(plan);
        EXPECT_EQ(plan->getTarget(), target);
        // Otherwise the buttons of this view would still be in the scene when the next round of
        // the loop looks for them by text.
        view->removeFromParent();
    }
}

TEST_F(TAVBattleMainViewTest, ChoosesForThoseWhoDoNot) {
    constexpr float kHalfASecond = 0.5f;
    open({myself(), fighter(4, 801)});
    // The limit is 20 seconds: nothing has happened after 19, and after 21 the view has chosen by
    // itself.
    engine::TestDriver::frames(19, 1);
    EXPECT_THAT(events, ElementsAre());
    engine::TestDriver::frames(2, 1);
    EXPECT_THAT(events, ElementsAre(TAVBattleMainView::PlanReady));
    EXPECT_TRUE(playersPlan());

    TAVBattleHistory::instance()->setAuto(true);
    view->playAnimation(1, {});
    waitFor(State::Plan);
    EXPECT_THAT(shownTexts(scene), Not(Contains("确定")));
    // One second in two steps is enough in automatic mode, which doesn't wait for the limit.
    engine::TestDriver::frames(2, kHalfASecond);
    EXPECT_EQ(events.size(), 2u);

    view->playAnimation(2, {});
    waitFor(State::Plan);
    // No time has passed since planning began, so the automatic mode hasn't chosen yet. Turning it
    // off brings the question back within the same round.
    engine::TestDriver::tap(240, 220);
    EXPECT_FALSE(TAVBattleHistory::instance()->isAuto());
    EXPECT_THAT(shownTexts(scene), Contains("确定"));
    engine::TestDriver::tap(240, 220);
    EXPECT_EQ(events.size(), 3u) << "on again: at once";
}

TEST_F(TAVBattleMainViewTest, LetsThePlayerTakeOverFromTheAutomaticMode) {
    // The marks appear only when a tap on an enemy is taken as a choice, so they tell whether the
    // player is being asked.
    const auto tapsAnEnemyAndSeesMarks = [this] {
        engine::TestDriver::tap(100, 330);
        return !shown<TAVBattleIndicatorLayer>(scene).empty();
    };
    TAVBattleHistory::instance()->setAuto(true);
    beginOpening({myself(), fighter(4, 801)});
    EXPECT_FALSE(tapsAnEnemyAndSeesMarks()) << "the fight only begins";
    waitFor(State::Plan);
    EXPECT_FALSE(tapsAnEnemyAndSeesMarks()) << "he doesn't choose";
    // This point holds the switch of the automatic mode; turning it off hands the choice to the
    // player.
    engine::TestDriver::tap(240, 220);
    EXPECT_TRUE(tapsAnEnemyAndSeesMarks());
}

TEST_F(TAVBattleMainViewTest, PointsAtTheChosenAction) {
    constexpr int kArrowTag = 103;
    // Four skills for three places, so the last one has to share a place with another.
    for (const int skill : {101, 102, 103, 105}) player->addSkill(learnedSkill(skill));
    open({myself(), fighter(4, 801)});
    const std::vector<PanelBattleUIBtn*> actions = shown<PanelBattleUIBtn>(scene);
    ASSERT_EQ(actions.size(), 6u);
    for (size_t i = 0; i + 1 < actions.size(); ++i) {  // without a net nothing is said about throwing it
        const engine::Point icon = actions[i]->getHightLightPos();
        engine::TestDriver::tap(icon.x, icon.y);
        // Actions 0 to 3 get the arrow above themselves; for 4 it has to stand above action 1.
        const size_t place = i == 4 ? 1 : i;  // there are three places for skills
        // Gathered anew after each tap, since the arrow may have been replaced. It is a plain
        // Sprite, so only its tag tells it from the others.
        const std::vector<engine::Sprite*> sprites = shown<engine::Sprite>(scene);
        const auto arrow = std::ranges::find(sprites, kArrowTag, &engine::Node::tag);
        ASSERT_NE(arrow, sprites.end());
        EXPECT_NEAR((*arrow)->boundingBox().centre().x, actions[place]->getHightLightPos().x, 5) << i;
    }
}

TEST_F(TAVBattleMainViewTest, TheClockRunsForNewcomersToo) {
    constexpr int32_t kFirstFight = 1;
    open({myself(), fighter(4, 801)}, kFirstFight);
    ASSERT_TRUE(TutorialMgr::instance()->isInTutorial());
    // 21 seconds pass the limit of 20, and the tutorial must not hold it up.
    engine::TestDriver::frames(21, 1);
    EXPECT_THAT(events, ElementsAre(TAVBattleMainView::PlanReady));
    view->playAnimation(1, {});
    waitFor(State::Plan);
    // Turning the automatic mode on also ends the tutorial.
    engine::TestDriver::tap(240, 220);
    EXPECT_FALSE(TutorialMgr::instance()->isInTutorial());
    EXPECT_TRUE(TAVBattleHistory::instance()->isAuto());
}

TEST_F(TAVBattleMainViewTest, NamesFollowWhatTheRoundHasBrought) {
    const auto named = [](int position, int32_t id, const char* name) {
        const auto record = fighter(position, id);
        record->name = name;
        return record;
    };
    // The names are part of the information that can be switched off, so it has to be on here.
    TAVBattleHistory::instance()->setInfoShown(true);
    open({myself(), named(4, 801, "蘑菇"), named(6, 802, "石头")});
    EXPECT_THAT(shownTexts(scene), Contains("蘑菇"));
    // Takes all 100 health of the mushroom. Its name has to go while that of the stone stays.
    view->playAnimation(1, {blow(15, 4, -100)});
    waitFor(State::Plan);
    engine::TestDriver::frame();
    EXPECT_THAT(shownTexts(scene), AllOf(Contains("石头"), Not(Contains("蘑菇"))));
}

TEST_F(TAVBattleMainViewTest, PointsAtTheNetOnlyWhereItLies) {
    constexpr int32_t kFirstCatch = 185, kTeam = 3;
    open({myself(), fighter(4, 801)}, kFirstCatch);
    EXPECT_TRUE(TutorialMgr::instance()->isInTutorial());
    view->removeFromParent();

    // In a team, catching isn't among the first actions but behind the one for pets, so there is
    // no net to point at. The team has to be set before the view is made.
    TeamManager::instance()->addTeam(teamOf(kTeam, {kMyself}));
    world->getMyPlayer()->setTeamID(kTeam);
    open({myself(), fighter(4, 801)}, kFirstCatch);
    EXPECT_FALSE(TutorialMgr::instance()->isInTutorial());
}

TEST_F(TAVBattleMainViewTest, EndsWithTheResultWhateverItIsDoing) {
    struct Case {
        State state;
        TAVBattle::ResultType result;
        TAVBattleMainView::BattleViewEvent event;
    };
    // The player stands on side 2, so Side1Won is his defeat and Side2Won his victory. Running out
    // of time counts as a defeat.
    const Case cases[] = {{State::Plan, TAVBattle::TimeOver, TAVBattleMainView::LoseEnded},
                          {State::Wait, TAVBattle::Side2Won, TAVBattleMainView::WinEnded},
                          {State::Anim, TAVBattle::Side1Won, TAVBattleMainView::LoseEnded}};
    for (const Case& each : cases) {
        open({myself(), fighter(4, 801)});
        // Plan needs no step of its own, since open() already ends there.
        if (each.state == State::Wait) view->changeState(State::Wait);
        if (each.state == State::Anim) view->playAnimation(1, {blow(4, 15, -100)});
        battle()->setIsEnd(true);
        // No frame runs between flag and result, so the view can't see the end without knowing who
        // has won.
        battle()->setResult(each.result);
        waitFor(State::End);
        EXPECT_THAT(events, ElementsAre(each.event));
        events.clear();
        view->removeFromParent();
    }
}

TEST_F(TAVBattleMainViewTest, LosesNothingOfARoundThatIsCutShort) {
    open({myself(), fighter(4, 801)});
    const auto speech = blow(15, 4, -30);
    // The speech prolongs the first action, so the round is still running when the next one
    // arrives 20 frames later.
    speech->setDialog("看招");
    view->playAnimation(1, {speech, blow(4, 15, -5)});
    engine::TestDriver::frames(20);
    view->playAnimation(2, {blow(15, 4, -20)});
    waitFor(State::Plan);
    // Both rounds count in full: 100 - 30 - 20 = 50 for the mushroom. The player has lost 5,
    // though that blow was still to come when the round was cut short.
    EXPECT_EQ(battle()->getModel(4)->getHP(), 50);
    EXPECT_EQ(battle()->getModel(15)->getHP(), 95);
}

TEST_F(TAVBattleMainViewTest, AimsHealingAtFriends) {
    constexpr int kHealing = 103, kOwnSide = 10;
    TAVModelSkill* learned = learnedSkill(kHealing);
    player->addSkill(learned);
    open({myself(), fighter(4, 801)});
    pressWhatSays(learned->getSkill()->name);
    // Confirmed without a tap on anybody, so the target is the view's own choice.
    pressWhatSays("确定");
    ASSERT_TRUE(playersPlan());
    // Places from 10 up belong to the player's side.
    EXPECT_GE(dynamic_cast<QVTargetPlan*>(playersPlan())->getTarget(), kOwnSide);
}

TEST_F(TAVBattleMainViewTest, LetsAnotherPetTakeOverInATeam) {
    constexpr int32_t kTeam = 3, kFallenPet = 72;
    const auto waiting = [](int32_t id, const char* name, int32_t hp) {
        // Place -1 means that the pet isn't on the field.
        const auto record = pet(-1, id, hp);
        record->name = name;
        return record;
    };
    const auto fallen = engine::adopt(new TAVPet);
    fallen->m_id = kFallenPet;
    player->addPet(fallen);
    player->setBattlePet(0, kFallenPet);
    player->setBattlePet(1, kReservePet);
    player->setMainBattlePet(kPet);
    TeamManager::instance()->addTeam(teamOf(kTeam, {kMyself}));
    world->getMyPlayer()->setTeamID(kTeam);

    // The first pet is both among the fighters and in the reserve, which is why the list of pets
    // has to leave it out.
    open({myself(), pet(), fighter(4, 801)}, 0,
         {waiting(kPet, "小羊", 100), waiting(kReservePet, "月兔", 100), waiting(kFallenPet, "松鼠", 0)});
    EXPECT_THAT(shownTexts(scene), Not(Contains("捕捉")));
    pressWhatSays("宠物");
    EXPECT_THAT(shownTexts(scene), Contains("捕捉"));
    EXPECT_THAT(shownTexts(scene), Not(Contains("小羊"))) << "it fights already";
    pressWhatSays("松鼠");
    // A pet without health can't be sent in. The press leaves no plan, and the list stays open for
    // another choice.
    EXPECT_FALSE(playersPlan());
    pressWhatSays("月兔");
    const auto* change = dynamic_cast<QVPlanSwitchPet*>(playersPlan());
    ASSERT_TRUE(change);
    EXPECT_EQ(change->getPetId(), kReservePet);
}

TEST_F(TAVBattleMainViewTest, WordsAboutAnActionCoverWhatLiesBeneath) {
    constexpr int32_t kTeam = 3, kNet = 50598;
    TAVBag::instance()->setBagCount(TAVGameCfg::DEFAULT_BAG_GRID_COUNT);
    TAVBag::instance()->addItem(CGameData::instance()->getItem(kNet), 1);
    TeamManager::instance()->addTeam(teamOf(kTeam, {kMyself}));
    world->getMyPlayer()->setTeamID(kTeam);
    const auto wildPet = fighter(4, 801);
    // Has to be set before the fight opens, as the record is handed over there.
    wildPet->canCatch = true;
    open({myself(), wildPet});
    pressWhatSays("宠物");
    pressWhatSays("捕捉");
    // The same tap switches the automatic mode in other tests. Here the words about catching lie
    // above the button and keep the tap from it.
    engine::TestDriver::tap(240, 220);
    EXPECT_FALSE(TAVBattleHistory::instance()->isAuto()) << "the button lies below";
    pressWhatSays("确定");
    EXPECT_TRUE(dynamic_cast<QVPlanCatchPet*>(playersPlan()));
}

TEST_F(TAVBattleMainViewTest, TakesItsQuestionBackWithTheNextBackKey) {
    const auto pressBack = [] {
        // Without this the second press would count as following closely on the first.
        ClosePopMgr::instance()->lastTime = 0;  // long after the last press
        engine::TestDriver::key(engine::kBackKey);
        // Gives the question time to appear or to go before the texts are read.
        engine::TestDriver::frames(30);
    };
    open({myself(), fighter(4, 801)});
    pressBack();
    EXPECT_THAT(shownTexts(scene), Contains("是否退出游戏"));
    pressBack();
    EXPECT_THAT(shownTexts(scene), Not(Contains("是否退出游戏")));
}
