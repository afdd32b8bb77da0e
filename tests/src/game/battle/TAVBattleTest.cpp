/*
 * Battles are begun from lists of fighter records, and the tests check how TAVBattle places the
 * fighters, swaps pets and waves, keeps plans and results, and ties sprites to models. begin()
 * replaces the battle, so one test can run through several of them. Figures appear and fall
 * through steps of the animation processor, so playOn() must run before sprites are looked at.
 * Rules that need no figures, such as resting skills and results, are tested on the models and the
 * battle alone.
 */
#include "game/battle/TAVBattle.h"

#include <gmock/gmock.h>

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "tests/support/GameTables.h"
#include "tests/support/InABattle.h"

using testing::ElementsAre;
using testing::Pair;

using TAVBattleTest = InABattle;

TEST_F(TAVBattleTest, ThePetStandsBeforeItsMasterOnEitherSide) {
    struct Case {
        const char* name;
        TAVBattleData::ModelList fighters;
        int mySide;
        int petPos;
    };
    // Positions 0 to 9 are side 1 and 10 to 19 are side 2. The own side follows the player's
    // place, so 13 gives 2 and 2 gives 1. A pet with another id is not taken for the player's, and
    // without the player's own record even his pet's place is -1, while the side is 2.
    const Case cases[] = {
        {"right", {myself(13), pet(12), fighter(0, 801)}, 2, 12},
        {"left", {myself(2), pet(3), fighter(10, 801)}, 1, 3},
        {"somebody else's", {myself(13), pet(12, 9070), fighter(0, 801)}, 2, -1},
        {"not there", {pet(12), fighter(0, 801)}, 2, -1},
    };
    for (const Case& each : cases) {
        begin(each.fighters);
        EXPECT_EQ(battle()->getMySide(), each.mySide) << each.name;
        EXPECT_EQ(battle()->getPetPos(), each.petPos) << each.name;
        for (const TAVBattleModel* record : each.fighters) {
            const bool isFriend = TAVBattle::getSide(record->pos) == each.mySide;
            EXPECT_EQ(battle()->getModel(record->pos)->isOnMySide(), isFriend) << each.name;
        }
    }
    // This relies on the last case, whose battle has no player in it.
    EXPECT_EQ(battle()->getModelWithType(TAVBattleActorType::Player), nullptr);
}

TEST_F(TAVBattleTest, APetOfTheReserveIsTheSameFighterOnTheField) {
    // The two records of the same pet disagree on purpose: 100 HP on the field, 40 in the reserve.
    // The reserve's model is the one used, so 40 is shown.
    begin({myself(), pet(14, kPet, 100)}, {pet(14, kPet, 40), pet(-1, kReservePet)});
    EXPECT_EQ(battle()->getModel(14), battle()->getPet(kPet));
    EXPECT_EQ(battle()->getModel(14)->getDisplayHP(), 40);
    battle()->switchBattlePet(kReservePet, 14);
    EXPECT_EQ(battle()->getModel(14)->getID(), kReservePet);
    // An id that no pet has and a place past 19 are both ignored, and the pet on the field stays.
    battle()->switchBattlePet(999, 14);
    battle()->switchBattlePet(kPet, 20);
    EXPECT_EQ(battle()->getModel(14)->getID(), kReservePet);
}

TEST_F(TAVBattleTest, ANextWaveRunsInAndPlacesThatThereAreNotStayFree) {
    begin({myself(), fighter(0, 801, TAVBattleModel::Monster, 0), fighter(20, 802), fighter(-1, 803)});
    playOn();
    EXPECT_NE(battle()->getModel(0)->getDeadSprite(), nullptr);

    battle()->setNextGroup({fighter(0, 804), fighter(1, 805), fighter(20, 806)});
    // Two of three are counted, because 20 is no place. The group is used up by this call, so the
    // next one finds nobody and returns 0.
    EXPECT_EQ(battle()->handleNextGroup(), 2);
    EXPECT_EQ(battle()->handleNextGroup(), 0);
    EXPECT_FALSE(TAVAniControlProcessor::instance()->isAllControlEnded());
    // Until the run is over the sprite is on its way; only then does it stand at x 71, the place
    // of position 0, where the fallen figure of the first wave has been cleared away.
    playOn();
    const QVSprite* sprite = battle()->getModel(0)->getBattleSprite();
    ASSERT_NE(sprite, nullptr);
    EXPECT_FLOAT_EQ(sprite->x(), 71);
    EXPECT_TRUE(sprite->isMirroredX());
    EXPECT_EQ(battle()->getModel(0)->getDeadSprite(), nullptr);
}

TEST_F(TAVBattleTest, FiguresGoWithTheStage) {
    begin({myself(), fighter(0, 801), fighter(1, 802, TAVBattleModel::Monster, 0)});
    playOn();
    ASSERT_TRUE(battle()->getModel(0)->getBattleSprite() && battle()->getModel(1)->getDeadSprite());
    scene->removeChild(stage);
    // The fixture lets go of its pointer as well, and a frame passes before the figures are looked
    // for. The models outlive the stage and keep their HP.
    stage = nullptr;
    engine::TestDriver::frame();
    EXPECT_FALSE(battle()->getModel(0)->getBattleSprite()) << "its pictures would stay in memory";
    EXPECT_FALSE(battle()->getModel(1)->getDeadSprite());
    EXPECT_EQ(battle()->getModel(0)->getHP(), 100);
}

TEST_F(TAVBattleTest, SkillsRestForSomeRounds) {
    constexpr int kSkill = 101, kRest = 2;
    CBattleModel model(myself());
    model.setSkillCD(5, kSkill);
    // The skill is used in round 5 and rests for 2. In that same round 0 is reported; from then on
    // the count is 5 + 2 + 1 - round, so 2 in round 6, 1 in round 7 and 0 in round 8.
    const std::pair<int, int> roundsLeft[] = {{5, 0}, {6, 2}, {7, 1}, {8, 0}};
    for (const auto& [round, left] : roundsLeft) {
        EXPECT_EQ(model.getSkillCDLeftCount(kSkill, kRest, round), left) << round;
    }
    EXPECT_EQ(model.getSkillCDLeftCount(102, kRest, 6), 0);
    // MAX_BATTLE_ROUND is answered apart from the countdown, with a number large enough to mean
    // that the skill does not come back.
    EXPECT_GT(model.getSkillCDLeftCount(kSkill, kRest, TAVGameCfg::MAX_BATTLE_ROUND), 1000);
}

TEST_F(TAVBattleTest, EachSideHasItsOwnResult) {
    struct Case {
        TAVBattle::ResultType result;
        bool leftWins, leftLoses, rightWins, rightLoses;
    };
    const Case cases[] = {
        {TAVBattle::Side1Won, true, false, false, true},
        {TAVBattle::Side2Won, false, true, true, false},
        {TAVBattle::BothLost, false, true, false, true},
        {TAVBattle::TimeOver, false, false, false, false},
    };
    for (const Case& each : cases) {
        battle()->setResult(each.result);
        // A result alone says nothing: until the end is set, nobody has won or lost and time is
        // not over. Positions 0, 9, 10 and 19 are the outer places of both sides, so a side cut
        // off one place too early or late would show.
        battle()->setIsEnd(false);
        EXPECT_FALSE(battle()->isModelWin(0) || battle()->isModelLose(0) || battle()->isTimeover());
        battle()->setIsEnd(true);
        EXPECT_EQ(battle()->isModelWin(0), each.leftWins) << each.result;
        EXPECT_EQ(battle()->isModelLose(9), each.leftLoses) << each.result;
        EXPECT_EQ(battle()->isModelWin(10), each.rightWins) << each.result;
        EXPECT_EQ(battle()->isModelLose(19), each.rightLoses) << each.result;
    }
    EXPECT_TRUE(battle()->isTimeover());
}

TEST_F(TAVBattleTest, ThePlayerCommandsHimselfAndThenThePet) {
    begin({myself(), pet(), fighter(0, 801)});
    EXPECT_EQ(battle()->getNextActor(), TAVBattleActorType::Player);
    battle()->setPlan(battle()->getModel(15), TAVBattleUtil::createAttackPlan(-1, 0));
    EXPECT_EQ(battle()->getNextActor(), TAVBattleActorType::Pet);
    // A plan for an enemy is not counted, so the pet's turn is still open afterwards.
    battle()->setPlan(battle()->getModel(0), TAVBattleUtil::createAttackPlan(-1, 0));
    EXPECT_FALSE(battle()->isPlanReady());
    battle()->setPlan(battle()->getModel(14), TAVBattleUtil::createAttackPlan(-1, 0));
    EXPECT_TRUE(battle()->isPlanReady());
    // The plan was made with -1 and 0, so the 14 can only come from the model that setPlan() was
    // given.
    EXPECT_EQ(battle()->getPlan()->getPetPlan()->getActor(), 14);

    begin({myself(), pet(14, kPet, 0), fighter(0, 801)});
    battle()->clearPlan();
    battle()->setPlan(battle()->getModel(15), TAVBattleUtil::createAttackPlan(-1, 0));
    // A pet with no HP is passed over, and after the player nobody is left to command.
    EXPECT_EQ(battle()->getNextActor(), TAVBattleActorType::None);
}

TEST_F(TAVBattleTest, WhateverIsMadeForBattlesIsInBothMenus) {
    constexpr int kPotion = 9001, kNet = 50598;
    const GameTables tables(
        "INSERT INTO tbl_item(id, name, type, maxStackCount) VALUES (9001, 'potion', 52, 99);");
    for (const auto& [id, slot] : {std::pair{kPotion, 20}, {kNet, 21}}) {
        const auto item = engine::adopt(new TAVPlayerItem);
        item->itemID = id;
        item->itemCount = 3;
        item->slotPos = static_cast<int16_t>(slot);
        TAVBag::instance()->setItem(item);
    }
    // The battle's lists are drawn from the bag here, so the items must be in it before. Both
    // kinds are in both lists, which gives 3 + 3 = 6.
    battle()->updateItemCount();
    EXPECT_THAT(battle()->getBattleItems(), ElementsAre(Pair(kPotion, 3), Pair(kNet, 3)));
    EXPECT_EQ(battle()->getCatchItems(), battle()->getBattleItems());
    EXPECT_EQ(battle()->getAllCatchItemCount(), 6);
}

TEST_F(TAVBattleTest, AfterASkippedRoundEverybodyStandsOrLiesAsItHasEnded) {
    begin({myself(), fighter(0, 801), fighter(1, 802, TAVBattleModel::Monster, 0), fighter(2, 803)});
    playOn();
    battle()->getModel(0)->setHP(0);
    battle()->getModel(1)->setHP(50);  // somebody has helped it up
    battle()->getModel(2)->setEscaped();
    // The three cases are a fighter that fell, one that was lying and has HP again, and one that
    // fled. The first two swap between fallen and standing figure; the last only becomes invisible
    // and keeps its sprite.
    battle()->updateAllModelSpriteAndStatus();
    EXPECT_NE(battle()->getModel(0)->getDeadSprite(), nullptr);
    EXPECT_FALSE(battle()->getModel(0)->getBattleSprite()->isVisible());
    EXPECT_EQ(battle()->getModel(1)->getDeadSprite(), nullptr);
    ASSERT_NE(battle()->getModel(1)->getBattleSprite(), nullptr);
    EXPECT_EQ(battle()->getModel(1)->getBattleSprite()->getState(), QVSprite::State::Playing);
    EXPECT_FALSE(battle()->getModel(2)->getBattleSprite()->isVisible());
}
