#include "game/battle/TAVBattleUtil.h"

#include "game/battle/QVPlanAttack.h"
#include "game/battle/QVPlanCatchPet.h"
#include "game/battle/QVPlanDefend.h"
#include "game/battle/QVPlanEscape.h"
#include "game/battle/QVPlanSwitchPet.h"
#include "game/battle/QVPlanUseItem.h"
#include "game/battle/QVPlanUseSkill.h"
#include "game/data/item/TAVBag.h"

namespace {

std::unique_ptr<QVPlan> by(int8_t actor, std::unique_ptr<QVPlan> plan) {
    plan->setActor(actor);
    return plan;
}

}  // namespace

std::unique_ptr<QVPlan> TAVBattleUtil::createPlan(int kind, int8_t actor, int8_t target, int32_t arg,
                                                  int32_t /*extra*/) {
    switch (kind) {
        case TAVBattle::Attack:
            return createAttackPlan(actor, target);
        case TAVBattle::Skill:
            return createSkillPlan(actor, target, arg);
        case TAVBattle::Defend:
            return createDefendPlan(actor);
        case TAVBattle::Escape:
            return createEscapePlan(actor);
        case TAVBattle::Item:
            return createItemPlan(actor, target, arg);
        case TAVBattle::Catch:
            return createCatchPlan(actor, target, arg);
        case TAVBattle::SwitchPet:
            return createSwitchPlan(arg);
        default:
            return nullptr;
    }
}

std::unique_ptr<QVPlan> TAVBattleUtil::createPlanWithAction(int actionType, int32_t arg, int8_t actor,
                                                            int8_t target) {
    return createPlan(getPlanTypeWithAction(actionType), actor, target, arg);
}

TAVBattle::BattlePlan TAVBattleUtil::getPlanTypeWithAction(int actionType) {
    switch (actionType) {
        case UseSkill:
            return TAVBattle::Skill;
        case UseItem:
            return TAVBattle::Item;
        case CatchPet:
            return TAVBattle::Catch;
        case Defend:
            return TAVBattle::Defend;
        case Escape:
            return TAVBattle::Escape;
        case SwitchPet:
            return TAVBattle::SwitchPet;
        default:
            return TAVBattle::Attack;
    }
}

std::unique_ptr<QVPlan> TAVBattleUtil::createAttackPlan(int8_t actor, int8_t target) {
    return by(actor, std::make_unique<QVPlanAttack>(target));
}

std::unique_ptr<QVPlan> TAVBattleUtil::createSkillPlan(int8_t actor, int8_t target, int32_t skillID) {
    return by(actor, std::make_unique<QVPlanUseSkill>(target, skillID));
}

std::unique_ptr<QVPlan> TAVBattleUtil::createDefendPlan(int8_t actor) {
    return by(actor, std::make_unique<QVPlanDefend>());
}

std::unique_ptr<QVPlan> TAVBattleUtil::createEscapePlan(int8_t actor) {
    return by(actor, std::make_unique<QVPlanEscape>());
}

std::unique_ptr<QVPlan> TAVBattleUtil::createItemPlan(int8_t /*actor*/, int8_t target, int32_t itemID) {
    return std::make_unique<QVPlanUseItem>(target, TAVBag::instance()->getSlotPosByItemID(itemID), itemID);
}

std::unique_ptr<QVPlan> TAVBattleUtil::createCatchPlan(int8_t /*actor*/, int8_t target, int32_t itemID) {
    return std::make_unique<QVPlanCatchPet>(target, TAVBag::instance()->getSlotPosByItemID(itemID), itemID);
}

std::unique_ptr<QVPlan> TAVBattleUtil::createSwitchPlan(int32_t petId) {
    return std::make_unique<QVPlanSwitchPet>(petId);
}
