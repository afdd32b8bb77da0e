/*
 * Checks the helpers that make up battles from lists of numbers and short texts, so that rounds
 * can be played without a server. Fighters are put into the one shared battle, from which results,
 * hits and the winner are then worked out. The fixture clears that battle after each test, and the
 * plan handler, which is shared too, is cleaned up by the test that uses it.
 */
#include <gmock/gmock.h>

#include "devtools/mock/TAVMockBattle.h"
#include "devtools/mock/TAVTestBattlePlanHandler.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/player/TAVAttrID.h"

using testing::ElementsAre;

namespace {

class MockBattle : public testing::Test {
protected:
    ~MockBattle() override { TAVBattle::instance()->clear(); }
};

// Gives nothing but the position, so the answer depends on that and on the defaults.
bool isCatchable(int pos) {
    return TAVMockBattle::createBattleModel({pos}, "")->canCatch;
}

// Collects the hit types over all plans in their order. The cast to a reference throws for a plan
// of another kind, so none is skipped silently.
std::vector<int> hitsOf(const TAVControlCreator::AnimList& plans) {
    std::vector<int> hits;
    for (const auto& plan : plans)
        for (const QVAnimAffect& affect : dynamic_cast<const QVAnimPlan&>(*plan).getAnimAffects())
            hits.push_back(affect.getAtkHitType());
    return hits;
}

}  // namespace

TEST_F(MockBattle, DescribesFightersByNumbers) {
    const auto model = TAVMockBattle::createBattleModel({3}, "狐");
    EXPECT_EQ(model->id, 99900);
    EXPECT_EQ(model->hp, 1);
    EXPECT_TRUE(isCatchable(3) && isCatchable(9));
    EXPECT_FALSE(isCatchable(2) || isCatchable(11));

    // The second argument is the position unless the text names one: "pos=4" wins over 0, while
    // the next text leaves it at 2. The second number is 100 more than the position in both cases,
    // and hpMax fills the fifth and the sixth number alike.
    EXPECT_THAT(TAVMockBattle::getModelSetting("pos=4", 0),
                ElementsAre(4, 104, 1, 10001, 200, 200, 200, 200));
    EXPECT_THAT(TAVMockBattle::getModelSetting("hpMax=222", 2),
                ElementsAre(2, 102, 1, 10001, 222, 222, 200, 200));

    const TAVMockBattle::Settings settings{{1}, {3}, {5}};
    TAVMockBattle::setupBattleBySettingAndName(settings, {}, -1);
    EXPECT_EQ(TAVMockBattle::setCatchMonster(TAVBattle::instance(), 2), 2);
    EXPECT_TRUE(TAVBattle::instance()->getModel(3)->canCatch());
    EXPECT_FALSE(TAVBattle::instance()->getModel(5)->canCatch());
}

TEST_F(MockBattle, ReadsWhatHappensFromTexts) {
    TAVControlCreator::AnimList plans;
    // A line with an actor opens a plan, the line after it adds an effect, and "~" separates the
    // plans, so these five texts make two plans.
    TAVMockBattle::createAnimPlanList(plans, {"actor=1 target=12", "target=12 changeValue=-30", "~",
                                              "actor=12 target=1", "target=1 msg=hello world"});
    ASSERT_EQ(plans.size(), 2);
    const auto& first = dynamic_cast<const QVAnimPlan&>(*plans[0]).getAnimAffects();
    ASSERT_EQ(first.size(), 1);
    // The text names no attribute, so the change of -30 has to fall on the hit points.
    EXPECT_EQ(first[0].getAttrID(), TAVAttrID::Hp);
    EXPECT_EQ(first[0].getChangeValue(), -30);
    // Values end at a space, so only the first word of the message is kept.
    EXPECT_EQ(dynamic_cast<const QVAnimPlan&>(*plans[1]).getAnimAffects().at(0).getMsg(), "hello");
}

TEST_F(MockBattle, DecidesRoundsWithoutServers) {
    // The fifth number is the current hit points and the sixth their maximum. The fighter at 12
    // starts with 0 of 100, so the first side has won until it is given 100 again.
    TAVMockBattle::setupBattleBySettingAndName({{1, 7, 1, 10001, 100, 100}, {12, 8, 1, 10001, 0, 100}}, {},
                                               -1);
    EXPECT_EQ(TAVTestBattlePlanHandler::getBattleResult(), TAVTestBattlePlanHandler::Side1Won);
    TAVMockBattle::changeModelHP(12, 100);
    EXPECT_EQ(TAVTestBattlePlanHandler::getBattleResult(), TAVTestBattlePlanHandler::GoesOn);
    // Two fighters stand, so there are two hits. The mock result makes them critical, the attack
    // animation plain.
    EXPECT_EQ(hitsOf(TAVMockBattle::getMockResult(TAVBattle::instance())),
              std::vector<int>(2, TAVMockBattle::Critical));
    EXPECT_EQ(hitsOf(TAVMockBattle::createAttackAnim(TAVBattle::instance())),
              std::vector<int>(2, TAVMockBattle::Plain));
    TAVMockBattle::changeModelHP(1, 0);
    EXPECT_EQ(TAVTestBattlePlanHandler::getBattleResult(), TAVTestBattlePlanHandler::Side2Won);

    TAVTestBattlePlanHandler* handler = TAVTestBattlePlanHandler::instance();
    // The handler is shared by the whole program, so results from earlier use are thrown away
    // before the count begins.
    handler->cleanup();
    // Switching is no blow and must add nothing to the result.
    handler->handlePlan(TAVBattleUtil::createSwitchPlan(5).get());
    EXPECT_TRUE(handler->getResult().empty());
    handler->handlePlan(TAVBattleUtil::createAttackPlan(12, 1).get());
    handler->handleEnemyPlan();
    EXPECT_EQ(handler->getResult().size(), 2) << "a blow of each, even of the fallen";
    handler->cleanup();
}
