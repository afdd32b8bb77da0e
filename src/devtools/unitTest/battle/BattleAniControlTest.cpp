/*
 * Plays rounds of a battle as animation steps, without the screen, and checks what they do to the
 * fighters. SetupData builds the shared battle, so it must run before the cases that use
 * RunningBattle, and changes to a fighter carry over from case to case. For each round
 * TAVMockBattle makes a plan, which play() turns into a group of controls and runs to its end. The
 * last case groups the effects of a plan and needs no battle.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVControlCreator.h"
#include "platform/engine/base/Log.h"

using engine::log;

// The state of the fighters after a round.
SUITE(BattleAniControl) {
    namespace {

    /// The battle that SetupData has built.
    struct RunningBattle {
        // UnitTest++ makes a new fixture for each case, so the display values are brought up to
        // date before each body runs.
        RunningBattle() { TAVBattle::instance()->updateAllDisplayValue(); }
    };

    /// Plays steps to their end, without the screen.
    void runControlGroup(TAVAniControlGroup* group) {
        // Time is only simulated: each update moves the steps on by 0.3 seconds, and the loop
        // doesn't wait in between.
        constexpr float kSecondsPerStep = 0.3F;
        TAVAniControlProcessor* processor = TAVAniControlProcessor::instance();
        // The processor is shared. Controls left from an earlier round would be played too, and
        // the loop would wait for them.
        processor->cleanup();
        processor->addControl(group);
        while (!processor->isAllControlEnded()) processor->update(kSecondsPerStep);
    }

    void play(const TAVMockBattle::Plan& record) {
        TAVAniControlGroup* group = TAVAniControlGroup::create();
        TAVControlCreator::addControlByAnim(group, record);
        runControlGroup(group);
    }

    void logBattle(const char* testName) {
        log("%s\n%s", testName, TAVBattle::instance()->toString().c_str());
    }

    }  // namespace

    TEST(Hello) {
        log("Hello BattleAniControl");
    }

    TEST(SetupData) {
        // The world is set up before the battle. Nothing is taken down afterwards, because the
        // cases below need both.
        TAVMock::setupBattleWorld();
        TAVMockBattle::createOneVSTwoBattle();
    }

    TEST_FIXTURE(RunningBattle, TestHPData) {
        const CBattleModel* target = TAVBattle::instance()->getModel(1);
        // REQUIRE ends the case when the check fails, so a missing fighter is never read.
        REQUIRE CHECK(target);
        // The case compares the change and not the total, since earlier rounds may have cost
        // points already. From 100 the target would have to end at 70.
        const int32_t before = target->getHP();
        play(TAVMockBattle::createSimpleAttack(12, 1, -30, TAVMockBattle::Critical));
        logBattle(m_details.testName);
        CHECK_EQUAL(-30, target->getHP() - before);
    }

    TEST_FIXTURE(RunningBattle, TestMPData) {
        constexpr int32_t kNoSkill = 0;
        const CBattleModel* actor = TAVBattle::instance()->getModel(12);
        REQUIRE CHECK(actor);
        const int32_t before = actor->getMP();
        play(TAVMockBattle::createSimpleSkill(12, 1, -30, TAVMockBattle::Critical, kNoSkill, 1));
        logBattle(m_details.testName);
        CHECK_EQUAL(0, actor->getMP() - before);  // no effect changes magic points
    }

    TEST_FIXTURE(RunningBattle, TestCatchPet) {
        const CBattleModel* target = TAVBattle::instance()->getModel(7);
        REQUIRE CHECK(target);
        // The failed attempt comes first: after a successful one the flag would already be set,
        // and this check would prove nothing.
        play(TAVMockBattle::createCatchPet(12, 7, false));
        CHECK_EQUAL(false, target->isCatched());
        play(TAVMockBattle::createCatchPet(12, 7, true));
        CHECK_EQUAL(true, target->isCatched());
        logBattle(m_details.testName);
    }

    TEST_FIXTURE(RunningBattle, TestEscape) {
        const CBattleModel* actor = TAVBattle::instance()->getModel(1);
        REQUIRE CHECK(actor);
        // As with catching, the attempt that fails is checked while the flag is still unset.
        play(TAVMockBattle::createEscape(1, false));
        CHECK_EQUAL(false, actor->isEscaped());
        play(TAVMockBattle::createEscape(1, true));
        CHECK_EQUAL(true, actor->isEscaped());
        logBattle(m_details.testName);
    }

    TEST(TestGroupAffect) {
        const TAVMockBattle::Plan plan = engine::adopt(new QVAnimPlan);
        for (const char* affect : {
                 "target=15 attrID=17 changeValue=-20",
                 "target=8 attrID=59 changeValue=2",
                 "target=8 attrID=16 changeValue=-584 targetColSprID=304",
                 "target=8 attrID=16 changeValue=-30 targetColSprID=304",
             })
            plan->addAnimAffect(TAVMockBattle::createAnimAffect(affect));
        // Four effects become three. The last two agree in target 8, attrID 16 and targetColSprID
        // 304, and differ only in changeValue. The second also has target 8, but its attrID is 59,
        // so it stays apart.
        plan->groupSameAffect();
        CHECK_EQUAL(3U, plan->getAnimAffects().size());
    }
}
