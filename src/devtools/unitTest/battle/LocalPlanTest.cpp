/*
 * Creates the player's commands and follows them two ways. On the first, handlePlan gives a
 * command to a local handler, which works out the result without a server. On the second,
 * writeAndRead turns a command into bytes and builds a new command from them, so the two log lines
 * can be compared. SampleBattle creates a battle before each case that names it, while the world
 * is set up in the Hello case alone. The handler is a singleton and has to be emptied before each
 * command.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "devtools/mock/TAVTestBattlePlanHandler.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/QVPlanAttack.h"
#include "game/data/battle/QVPlanCatchPet.h"
#include "game/data/battle/QVPlanDefend.h"
#include "game/data/battle/QVPlanEscape.h"
#include "game/data/battle/QVPlanUseItem.h"
#include "game/data/battle/QVPlanUseSkill.h"
#include "platform/engine/base/Log.h"

using engine::log;

// The player's commands: their results without a server, and the bytes that a server would get.
SUITE(LocalPlan) {
    namespace {

    constexpr int32_t kSkill = 1603, kPotion = 50030, kSnare = 50598;

    /// Each case logs its name first.
    struct SampleBattle {
        SampleBattle() {
            // The framework sets the current test before it builds the fixture, so the name is
            // already the right one here: AttackPlan logs "Hello AttackPlan".
            log("Hello %s", UnitTest::CurrentTest::Details()->testName);
            TAVMockBattle::createPVEBattle1();
        }
    };

    int8_t myself() {
        return TAVBattle::instance()->getMyselfPos();
    }

    int8_t enemy() {
        return TAVBattle::instance()->getFirstEnemyPos();
    }

    // Runs one command from the own player through the handler. Actor and target are positions in
    // the current battle.
    void handlePlan(TAVBattleUtil::MenuAction action, int32_t argument, int8_t target) {
        TAVTestBattlePlanHandler* handler = TAVTestBattlePlanHandler::instance();
        // The handler outlives the case, so without this the results of an earlier command could
        // show up in the log below.
        handler->cleanup();
        const auto plan = TAVBattleUtil::createPlanWithAction(action, argument, myself(), target);
        log("PLAN: %s", plan->toString().c_str());
        // The handler gets a bare pointer. The plan stays owned by this function and lives until
        // the results are logged.
        handler->handlePlan(plan.get());
        log("PlanHandler\n%s", handler->toStringResult().c_str());
    }

    // Uses fixed positions instead of asking the battle, so the bytes of a command don't depend on
    // who stands where.
    std::unique_ptr<QVPlan> planFrom10To20(TAVBattleUtil::MenuAction action, int32_t argument) {
        std::unique_ptr<QVPlan> plan = TAVBattleUtil::createPlanWithAction(action, argument, 10, 20);
        log("plan=%s", plan->toString().c_str());
        return plan;
    }

    /// Writes a command into bytes, reads it back and logs it. Only the actor is lost, as the bytes don't
    /// name him.
    template <class Plan>
    void writeAndRead(TAVBattleUtil::MenuAction action, int32_t argument = 0) {
        // The plan itself is a temporary and is gone after this line; only its bytes remain for
        // reading back.
        const std::vector<uint8_t> bytes = planFrom10To20(action, argument)->toBytes();
        const auto length = static_cast<unsigned>(bytes.size());
        log("dataLen=%u data=%s", length,
            QVStringUtil::byteToHex(bytes.data(), static_cast<int>(length)).c_str());
        // Gets the address of the vector, so the bytes have to stay in place until the new plan is
        // read.
        QVDataBlock in(&bytes);
        // The template argument decides how the bytes are read, so it has to be the class that
        // belongs to the action, such as QVPlanUseSkill for UseSkill.
        log("newPlan=%s", Plan(in).toString().c_str());
    }

    }  // namespace

    TEST(Hello) {
        log("Hello LocalPlan");
        TAVMock::setupWorld();
    }

    TEST_FIXTURE(SampleBattle, createSimpleAttack) {
        // The animation ids aren't among the arguments, so they are set on the finished record
        // before it is logged.
        const auto plan = TAVMockBattle::createSimpleAttack(12, 2, -100, TAVMockBattle::Critical);
        plan->setActorReadyAniID(7);
        plan->setActorAttackAniID(9);
        log("ANIM: anim=%s", plan->toString().c_str());
    }

    TEST_FIXTURE(SampleBattle, AttackPlan) {
        handlePlan(TAVBattleUtil::Attack, 0, enemy());
    }

    TEST_FIXTURE(SampleBattle, SkillPlan) {
        handlePlan(TAVBattleUtil::UseSkill, 112, enemy());
    }

    TEST_FIXTURE(SampleBattle, ItemPlan) {
        handlePlan(TAVBattleUtil::UseItem, kPotion, myself());
    }

    TEST_FIXTURE(SampleBattle, CatchPlan) {
        handlePlan(TAVBattleUtil::CatchPet, kSnare, myself());
    }

    TEST_FIXTURE(SampleBattle, DefendPlan) {
        handlePlan(TAVBattleUtil::Defend, 0, myself());
    }

    TEST_FIXTURE(SampleBattle, EscapePlan) {
        handlePlan(TAVBattleUtil::Escape, 0, myself());
    }

    TEST_FIXTURE(SampleBattle, CatchPetToByte) {
        writeAndRead<QVPlanCatchPet>(TAVBattleUtil::CatchPet, kSnare);
    }

    TEST_FIXTURE(SampleBattle, UseItemToByte) {
        writeAndRead<QVPlanUseItem>(TAVBattleUtil::UseItem, kPotion);
    }

    TEST_FIXTURE(SampleBattle, UseSkillToByte) {
        writeAndRead<QVPlanUseSkill>(TAVBattleUtil::UseSkill, kSkill);
    }

    TEST_FIXTURE(SampleBattle, AttackToByte) {
        writeAndRead<QVPlanAttack>(TAVBattleUtil::Attack);
    }

    TEST_FIXTURE(SampleBattle, EscapeToByte) {
        writeAndRead<QVPlanEscape>(TAVBattleUtil::Escape);
    }

    TEST_FIXTURE(SampleBattle, DefendToByte) {
        writeAndRead<QVPlanDefend>(TAVBattleUtil::Defend);
    }

    TEST_FIXTURE(SampleBattle, toByteHex) {
        log("hex=%s", planFrom10To20(TAVBattleUtil::UseSkill, kSkill)->toByteHex().c_str());
    }
}
