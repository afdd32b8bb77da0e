/*
 * Works out a round of a local battle as a list of animation steps, with fixed damage and certain
 * success in place of real rules. handleRound() empties the list, then appends the steps for the
 * player, the pet and the enemies, in that order; handlePlan() picks the handler for a command.
 * The steps gather in m_result and stay there until the next round or cleanup(). getBattleResult()
 * ignores that list and looks at the fighters of the current battle, which must exist for it and
 * for most handlers.
 */
#include "devtools/mock/TAVTestBattlePlanHandler.h"

#include "devtools/mock/TAVMockBattle.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/QVItemPlan.h"
#include "game/data/battle/QVPlanUseSkill.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int32_t kReady = 7, kBlow = 9;

// Sets both animation ids on a plan and hands the same plan back, so that a freshly made one can
// be adjusted within the call that appends it.
TAVMockBattle::Plan inMotion(TAVMockBattle::Plan plan, int32_t ready, int32_t attack) {
    plan->setActorReadyAniID(ready);
    plan->setActorAttackAniID(attack);
    return plan;
}

// Asks the current battle at each call instead of keeping the position, since another battle may
// have replaced it between rounds.
int8_t ownPosition() {
    return TAVBattle::instance()->getMyselfPos();
}

}  // namespace

TAVTestBattlePlanHandler* TAVTestBattlePlanHandler::instance() {
    static TAVTestBattlePlanHandler handler;
    return &handler;
}

// Either command may be null, as handlePlan() then returns at once; the enemies strike all the
// same.
void TAVTestBattlePlanHandler::handleRound(const CBattlePlan& plan) {
    cleanup();
    handlePlan(plan.getPlayerPlan());
    handlePlan(plan.getPetPlan());
    handleEnemyPlan();
}

void TAVTestBattlePlanHandler::handlePlan(const QVPlan* plan) {
    if (!plan) return;
    log("DEBUG: handlePlan: planType=%d", plan->getType());
    // The type number decides which class the plan is cast to. These casts are to references, so a
    // plan whose number doesn't match its class throws std::bad_cast instead of giving null. A new
    // type needs its own case, or it adds no step.
    switch (plan->getType()) {
        case QVPlan::Attack:
            return handleAttackPlan(dynamic_cast<const QVTargetPlan&>(*plan));
        case QVPlan::UseSkill:
            return handleUseSkillPlan(dynamic_cast<const QVPlanUseSkill&>(*plan));
        case QVPlan::UseItem:
            return handleUseItemPlan(dynamic_cast<const QVItemPlan&>(*plan));
        case QVPlan::Defend:
            return handleDefendPlan();
        case QVPlan::Escape:
            return handleEscapePlan(*plan);
        case QVPlan::CatchPet:
            return handleCatchPlan(dynamic_cast<const QVItemPlan&>(*plan));
        default:
            break;
    }
}

void TAVTestBattlePlanHandler::handleAttackPlan(const QVTargetPlan& plan) {
    // Damage is a negative change. A blow of the player or pet is always critical and costs 80,
    // whoever is hit.
    constexpr int32_t kDamage = -80;
    m_result.emplace_back(inMotion(TAVMockBattle::createSimpleAttack(plan.getActor(), plan.getTarget(),
                                                                     kDamage, TAVMockBattle::Critical),
                                   kReady, kBlow));
}

void TAVTestBattlePlanHandler::handleUseSkillPlan(const QVPlanUseSkill& plan) {
    // The result depends on neither the skill nor its real level: it is always a plain hit of 100
    // at level 1. The animation ids stay as createSimpleSkill() leaves them, unlike those of an
    // ordinary attack.
    constexpr int32_t kDamage = -100;
    constexpr int kLevel = 1;
    log("HandleSkillPlan!!");
    m_result.emplace_back(TAVMockBattle::createSimpleSkill(plan.getActor(), plan.getTarget(), kDamage,
                                                           TAVMockBattle::Plain, plan.getSkillID(), kLevel));
    log("HandleSkillPlan is done!!");
}

void TAVTestBattlePlanHandler::handleUseItemPlan(const QVItemPlan& plan) {
    constexpr int32_t kMeal = 6;
    TAVMockBattle::Plan result =
        TAVMockBattle::getUseItemPlan(ownPosition(), plan.getTarget(), plan.getItemID());
    // Replaces just the attack animation; the rest of the step stays as getUseItemPlan() made it.
    result->setActorAttackAniID(kMeal);
    m_result.emplace_back(result);
}

void TAVTestBattlePlanHandler::handleDefendPlan() {
    constexpr int32_t kGuard = 1;
    TAVMockBattle::Plan result = TAVMockBattle::getDefendPlan(ownPosition());
    result->setActorAttackAniID(kGuard);
    m_result.emplace_back(result);
}

void TAVTestBattlePlanHandler::handleEscapePlan(const QVPlan& plan) {
    constexpr bool kSucceeds = true;
    m_result.emplace_back(TAVMockBattle::createEscape(plan.getActor(), kSucceeds));
}

void TAVTestBattlePlanHandler::handleCatchPlan(const QVItemPlan& plan) {
    constexpr bool kSucceeds = true;
    // The cast is there only to call toString() on a const plan for the log.
    log("DEBUG: catchPlan: %s", const_cast<QVItemPlan&>(plan).toString().c_str());
    m_result.emplace_back(TAVMockBattle::createCatchPet(ownPosition(), plan.getTarget(), kSucceeds));
}

void TAVTestBattlePlanHandler::handleEnemyPlan() {
    constexpr int32_t kDamage = -50;
    const TAVBattle* battle = TAVBattle::instance();
    const int first = TAVBattle::getFirstPosOfSide(TAVBattle::getOtherSide(ownPosition()));
    // Runs over the positions of the side opposite the own player, whichever side that is, and
    // skips the empty ones. The end is exclusive.
    for (int pos = first; pos < first + TAVBattle::POSITIONS_OF_SIDE; pos++) {
        if (!battle->getModel(pos)) continue;
        const auto actor = static_cast<int8_t>(pos);
        // The target is chosen anew for each enemy, from its own position, so the enemies needn't
        // all strike the same fighter.
        const int8_t target =
            battle->getDefaultPos(actor, TAVBattleUtil::kOneEnemy, TAVBattleUtil::kAimsAtTeam);
        m_result.emplace_back(inMotion(
            TAVMockBattle::createSimpleAttack(actor, target, kDamage, TAVMockBattle::Plain), kReady, kBlow));
    }
}

TAVTestBattlePlanHandler::Result TAVTestBattlePlanHandler::getBattleResult() {
    const TAVBattle* battle = TAVBattle::instance();
    const auto isBeaten = [battle](int side) {
        const int first = TAVBattle::getFirstPosOfSide(side);
        return battle->getValidModel(first, first + TAVBattle::POSITIONS_OF_SIDE).empty();
    };
    // Side 2 is checked first, so if nobody valid is left on either side, side 1 wins. The sides
    // are the fixed numbers 1 and 2, not "own" and "enemy".
    if (isBeaten(2)) return Side1Won;
    return isBeaten(1) ? Side2Won : GoesOn;
}

std::string TAVTestBattlePlanHandler::toStringResult() const {
    // The count includes null steps, although the loop below leaves them out of the text.
    std::string text = engine::formatted("BattleResult:  count=%ld\n", static_cast<long>(m_result.size()));
    for (const engine::Ref<QVAnim>& anim : m_result)
        if (anim) text += anim->toString();
    return text;
}
