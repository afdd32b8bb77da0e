/*
 * The helpers behind the battle menu are tested: which places a range covers, whom the automatic
 * mode aims at and with what skill, and which last action is offered again. Most tests begin a
 * battle with chosen fighters, change HP, rounds or resting skills, and ask again, so each answer
 * depends on the state left by the lines before it. TAVBattleHistory is shared and survives the
 * battle, while plans stay as chosen until clearPlan() is called.
 */
#include "game/battle/TAVBattleUtil.h"

#include <gmock/gmock.h>

#include "game/battle/TAVBattleHistory.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "tests/support/GameTables.h"
#include "tests/support/InABattle.h"
#include "tests/support/LearnedSkill.h"

using Positions = std::vector<int8_t>;

namespace {

constexpr int kFlame = 101;  // one enemy, rests for a round
constexpr int kKick = 16;    // all enemies

class TAVBattleUtilTest : public InABattle {
protected:
    void learn(int skillID) const { player->addSkill(learnedSkill(skillID)); }

    const GameTables tables;
    static TAVBattleHistory* history() { return TAVBattleHistory::instance(); }
};

}  // namespace

TEST_F(TAVBattleUtilTest, MarksShowWhomARangeCovers) {
    struct Case {
        int8_t actor, target, range;
        Positions marked;
    };
    // Even and odd numbers form the two columns of a side. Range 2 marks three places of a column
    // and moves inwards at its ends, so 9 gives 5, 7, 9 and 10 gives 10, 12, 14. Range 3 takes the
    // whole column, 4 the pair beside each other, and 5 the target with its direct neighbours.
    // Ranges 24 and 18 cover the enemies' or the own side wherever the target stands, and 7 marks
    // the actor himself. A target on the wrong side, a target of -1 or range 0 marks nothing.
    const Case cases[] = {
        {3, 12, 19, {12}},
        {3, 4, 19, {}},  // an own one
        {3, 0, 13, {0}},
        {3, 12, 13, {}},
        {3, 12, 7, {3}},
        {0, 9, 2, {5, 7, 9}},
        {0, 10, 2, {10, 12, 14}},
        {0, 15, 2, {13, 15, 17}},
        {0, 13, 3, {11, 13, 15, 17, 19}},
        {0, 13, 4, {12, 13}},
        {9, 0, 5, {0, 1, 2}},
        {9, 5, 5, {3, 4, 5, 7}},
        {9, 8, 5, {6, 8, 9}},
        {15, 15, 24, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}},
        {15, 0, 18, {10, 11, 12, 13, 14, 15, 16, 17, 18, 19}},
        {15, -1, 19, {}},
        {15, 0, 0, {}},
    };
    for (const Case& each : cases) {
        EXPECT_EQ(TAVBattleUtil::posToTarget(each.actor, each.target, each.range), each.marked)
            << "range " << int{each.range} << " at " << int{each.target};
    }
    EXPECT_EQ(TAVBattleUtil::posToTarget(0, 0, 25).size(), 20u);
}

TEST_F(TAVBattleUtilTest, TheAutomaticModeAimsWhereMostAreHit) {
    TAVBattleData::ModelList all{myself()};
    for (int pos = 0; pos < 10; ++pos) all.push_back(fighter(pos, 800 + pos));
    begin(all);
    // The hits differ from the marks: at the end of a column nothing moves inwards, so 9 counts 7
    // and 9, while posToTarget() marks 5 as well. The order is compared too, and 5 comes first in
    // its own list.
    EXPECT_EQ(TAVBattleUtil::getRangeHitPositions(battle(), 9, 2), (Positions{7, 9}));
    EXPECT_EQ(TAVBattleUtil::getRangeHitPositions(battle(), 4, 4), (Positions{4, 5}));
    EXPECT_EQ(TAVBattleUtil::getRangeHitPositions(battle(), 5, 5), (Positions{5, 4, 7}));
    EXPECT_EQ(TAVBattleUtil::getRangeHitCount(battle(), 0, 24), 10);

    struct Case {
        Positions enemies;
        int8_t range;
        int8_t target;
    };
    // The target may be an empty place. With 0, 2 and 3 standing, the even column holds two and
    // the odd one holds one, so range 3 aims at 4, the middle of the even column. With 0 and 3
    // both columns hold one, the later wins, and its middle is 5. Without enemies the answer is 9.
    const Case cases[] = {
        {{0, 1, 3}, 1, 3},                     // the last of equals
        {{}, 1, 9},        {{0, 2, 3}, 3, 4},  // the fuller column
        {{0, 3}, 3, 5},    {{4, 6, 7}, 22, 7}, {{8}, 24, 4},
    };
    for (const Case& each : cases) {
        TAVBattleData::ModelList fighters{myself()};
        for (const int8_t pos : each.enemies) fighters.push_back(fighter(pos, 801));
        begin(fighters);
        EXPECT_EQ(battle()->getDefaultPos(15, each.range, TAVBattleUtil::kAimsAtTeam), each.target)
            << "range " << int{each.range};
    }
}

TEST_F(TAVBattleUtilTest, HealingStaysOnTheOwnSide) {
    begin({myself(), pet(), fighter(0, 801)});
    constexpr int8_t kOneOfTheTeam = 13;
    // The last argument is the place asked for. An enemy's place or a fallen pet's gives way to
    // the actor's own, 15, while a living pet's is kept.
    EXPECT_EQ(battle()->getDefaultPos(15, kOneOfTheTeam, false, 0), 15);
    EXPECT_EQ(battle()->getDefaultPos(15, kOneOfTheTeam, false, 14), 14);
    battle()->getModel(14)->setHP(0);
    EXPECT_EQ(battle()->getDefaultPos(15, kOneOfTheTeam, false, 14), 15);
}

TEST_F(TAVBattleUtilTest, TheAutomaticModeTakesTheFirstSkillThatDoesNotRest) {
    learn(kFlame);
    learn(kKick);
    player->m_autoSkillList = {kFlame, kKick};
    begin({myself(), pet(), fighter(2, 801)});
    battle()->clearPlan();
    const auto planned = [] {
        TAVBattleUtil::setAutoPlan(battle()->getEnableSkill());
        return battle()->getPlan()->getPlayerPlan()->toByteHex();
    };
    // The last four bytes are the skill: 00000065 is 101, and 00000010 further down is 16. A plan
    // without a skill is only two bytes long, as for the pet, which has no skill to choose.
    EXPECT_EQ(planned(), "010200000065");
    EXPECT_EQ(battle()->getPlan()->getPetPlan()->toByteHex(), "0002");
    EXPECT_EQ(planned(), "010200000065") << "what has been chosen stays";

    // Used in round 0 and resting for one, the first skill is not free in round 1, so the second
    // in the list is taken. clearPlan() must come before the next request, or the old choice would
    // stay.
    battle()->getModel(15)->setSkillCD(0, kFlame);
    battle()->setRound(1);
    battle()->clearPlan();
    EXPECT_EQ(planned(), "010400000010");
    battle()->clearPlan();
    battle()->setEnableSkill(false);
    EXPECT_EQ(planned(), "0002");
}

TEST_F(TAVBattleUtilTest, ThePetThatFightsCountsAndNotTheMainOne) {
    constexpr int32_t kMelee = 1, kMagic = 2;
    player->setMainBattlePet(kPet);
    TAVPet* fighting = player->getPet(kReservePet);
    // The two pets differ in attack type, and only the fighting one is given a skill here. Asking
    // the main pet by mistake would show in both expectations.
    fighting->set(TAVAttrID::AtkType, kMagic);
    fighting->addSkill(learnedSkill(kFlame));
    fighting->m_autoSkillList = {kFlame};
    player->getPet(kPet)->set(TAVAttrID::AtkType, kMelee);
    begin({myself(), pet(14, kReservePet), fighter(2, 801)});
    battle()->clearPlan();
    TAVBattleUtil::setAutoPlan(battle()->getEnableSkill());
    EXPECT_EQ(battle()->getPlan()->getPetPlan()->toByteHex(), "010200000065");
    EXPECT_EQ(TAVBattleUtil::getAttackData(TAVBattleActorType::Pet)->attackType, kMagic);
}

TEST_F(TAVBattleUtilTest, TheLastActionIsOfferedAgainWhereItStillMakesSense) {
    // These names hide the fixture's kPet, which is a pet's id, for the rest of this test.
    constexpr auto kPlayer = TAVBattleActorType::Player, kPet = TAVBattleActorType::Pet;
    learn(kFlame);
    begin({myself(), pet(), fighter(2, 801), fighter(3, 802)});
    std::string message;
    TAVBattleUIData* flame = TAVBattleUtil::getSkillDataAtIndex(kPlayer, message, 0);
    ASSERT_NE(flame, nullptr);
    EXPECT_EQ(flame->name, "火球术");
    EXPECT_EQ(TAVBattleUtil::getSkillDataAtIndex(kPlayer, message, 1), nullptr);

    // The pointer is fetched once and read after each change, so the history has to update its
    // record in place.
    const TAVBattleUIData* last = history()->getHistoryData(kPlayer);
    history()->setHistory(kPlayer, *flame, 3);
    history()->modifyHistory(kPlayer);
    EXPECT_EQ(last->actionType, TAVBattleUtil::UseSkill);
    EXPECT_EQ(last->target, 3);
    // The remembered target has fallen, so the skill is kept and aimed at 2, the enemy still
    // standing.
    battle()->getModel(3)->setHP(0);
    history()->modifyHistory(kPlayer);
    EXPECT_EQ(last->target, 2);
    battle()->getModel(15)->setSkillCD(0, kFlame);
    battle()->setRound(1);
    history()->modifyHistory(kPlayer);
    EXPECT_EQ(last->actionType, TAVBattleUtil::Attack) << "it rests";
    constexpr int32_t kSomebodyElses = 103;
    history()->setHistory(kPlayer, *TAVBattleUIData::create(TAVBattleUtil::UseSkill, kSomebodyElses, 2), -1);
    history()->modifyHistory(kPlayer);
    EXPECT_EQ(last->actionType, TAVBattleUtil::Attack) << "another character has chosen it";

    history()->setHistory(kPlayer, *TAVBattleUIData::create(TAVBattleUtil::UseItem, 50030, 2), -1);
    history()->modifyHistory(kPlayer);
    EXPECT_EQ(last->actionType, TAVBattleUtil::Attack) << "none are left";
    // Catching is not for pets, and here the fallback is to defend, not to attack as for the
    // player. Only the reset at the start of a battle brings the pet back to attacking.
    history()->setHistory(kPet, *TAVBattleUIData::create(TAVBattleUtil::CatchPet, 50598, 2), -1);
    history()->modifyHistory(kPet);
    EXPECT_EQ(history()->getHistoryData(kPet)->actionType, TAVBattleUtil::Defend);
    history()->resetHistoryAtBattleStart();
    EXPECT_EQ(history()->getHistoryData(kPet)->actionType, TAVBattleUtil::Attack);
}

TEST_F(TAVBattleUtilTest, HowFightsShowLastsWhoeverPlays) {
    history()->setSpeed(3);
    history()->setAuto(true);
    world->cleanWorld(false);
    EXPECT_EQ(history()->getSpeed(), 3);
    EXPECT_TRUE(history()->isAuto());
}

TEST_F(TAVBattleUtilTest, TheMenuSaysWhatIsMissing) {
    constexpr auto kPlayer = TAVBattleActorType::Player, kPet = TAVBattleActorType::Pet;
    begin({myself(), pet(), fighter(2, 801)});
    struct Case {
        TAVBattleActorType actor;
        int menu;
        const char* message;
    };
    const Case cases[] = {
        {kPlayer, TAVBattleUtil::SkillMenu, "没有可以使用的技能！ "},
        {kPlayer, TAVBattleUtil::ItemMenu, "背包内没有可以使用的道具了！ "},
        {kPlayer, TAVBattleUtil::CatchMenu, "背包内没有可以使用的精灵球了！ "},
        {kPet, TAVBattleUtil::ItemMenu, "请找主人来使用道具！ "},
        {kPet, TAVBattleUtil::CatchMenu, "请找主人来捕捉宠物！ "},
    };
    for (const Case& each : cases) {
        // A new string for each case, so that a message left from the case before cannot pass. The
        // space at the end of each text is part of the comparison.
        std::string message;
        EXPECT_FALSE(TAVBattleUtil::canDoBattleAction(each.actor, each.menu, message));
        EXPECT_EQ(message, each.message);
    }
}
