/*
 * Makes battle records without a server: a fighter, a change to one attribute of a target, and an
 * attack plan that carries one such change.
 */
#pragma once

#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattleModel.h"
#include "game/data/player/TAVAttrID.h"
#include "platform/engine/base/Ref.h"

// Fighters, and what happens to them, as the server tells the client.

inline engine::Ref<TAVBattleModel> fighter(int pos, int32_t id, int8_t type = TAVBattleModel::Monster,
                                           int32_t hp = 100) {
    const auto record = engine::adopt(new TAVBattleModel);
    record->pos = static_cast<int8_t>(pos);
    record->id = id;
    record->type = type;
    record->hp = hp;
    // The maximum stays 100 whatever hp is, so a fighter made with hp 30 starts wounded, at 30 of
    // 100.
    record->hpMax = 100;
    record->spriteID = 10001;
    return record;
}

inline QVAnimAffect effect(int target, int16_t attribute, int32_t value, int8_t hitType = 0) {
    QVAnimAffect made;
    made.setTarget(static_cast<int8_t>(target));
    made.setAttrID(attribute);
    made.setChangeValue(value);
    made.setAtkHitType(hitType);
    return made;
}

/// A plain blow at close quarters.
inline QVAnimPlan::Plan blow(int8_t actor, int8_t target, int32_t change, int8_t hitType = 0) {
    constexpr int8_t kRuns = 1, kByHand = 0;
    const auto plan = QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, hitType, kByHand);
    // The plan and its effect get the same target and hitType, so that they can't contradict each
    // other. The change is signed: a loss of 30 is -30.
    plan->addAnimAffect(effect(target, TAVAttrID::Hp, change, hitType));
    return plan;
}
