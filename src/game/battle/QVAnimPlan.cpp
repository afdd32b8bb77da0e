/*
 * Builds the plans of fighters, either from a data block or with the createAnimPlan functions, and
 * can shorten and print them. The factories go through createPlan for the type, actor and target,
 * and then add what their action needs. readFields fills the same members from a block, where the
 * plan type decides which fields follow, and reads the effects last. groupSameAffect works on the
 * effects present at the time of the call, so it has to come after they have been read or added.
 */
#include "game/battle/QVAnimPlan.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/battle/QVPlan.h"

namespace {

constexpr int8_t kMerged = -1;  // The target of an effect that has become part of its neighbour.

// A plan without a target gets 0, which is also a real position, so only the type tells whether
// the target counts. The status stays 0, a failure, until it is set.
engine::Ref<QVAnimPlan> createPlan(QVPlan::Type type, int8_t actor, int8_t target = 0) {
    auto plan = engine::adopt(new QVAnimPlan);
    plan->setPlanType(type);
    plan->setActor(actor);
    plan->setTarget(target);
    return plan;
}

}  // namespace

QVAnimPlan::Plan QVAnimPlan::createAnimPlanAttack(int8_t actor, int8_t target, int8_t moveType,
                                                  int8_t hitType, int8_t colType) {
    Plan plan = createPlan(QVPlan::Attack, actor, target);
    plan->m_status = SUCCEEDED;
    plan->m_actorMoveType = moveType;
    plan->m_atkHitType = hitType;
    plan->m_actorAttackColType = colType;
    return plan;
}

// Unlike an attack, this leaves the status at 0: the caller has to set SUCCEEDED for a skill that
// works.
QVAnimPlan::Plan QVAnimPlan::createAnimPlanUseSkill(int8_t actor, int8_t target, int32_t readyAniID,
                                                    int32_t skillReadySpriteID, int8_t moveType,
                                                    int32_t attackAniID, int32_t /*unused*/, int8_t colType) {
    Plan plan = createPlan(QVPlan::UseSkill, actor, target);
    plan->m_actorReadyAniID = readyAniID;
    plan->m_actorSkillReadySpriteID = skillReadySpriteID;
    plan->m_actorMoveType = moveType;
    plan->m_actorAttackAniID = attackAniID;
    plan->m_actorAttackColType = colType;
    return plan;
}

QVAnimPlan::Plan QVAnimPlan::createAnimPlanUseItem(int8_t actor, int8_t target) {
    return createPlan(QVPlan::UseItem, actor, target);
}

QVAnimPlan::Plan QVAnimPlan::createAnimPlanDefend(int8_t actor) {
    Plan plan = createPlan(QVPlan::Defend, actor);
    plan->m_status = SUCCEEDED;
    return plan;
}

QVAnimPlan::Plan QVAnimPlan::createAnimPlanEscape(int8_t actor) {
    return createPlan(QVPlan::Escape, actor);
}

QVAnimPlan::Plan QVAnimPlan::createAnimPlanCatchPet(int8_t actor, int8_t target) {
    return createPlan(QVPlan::CatchPet, actor, target);
}

QVAnimPlan::Plan QVAnimPlan::createAnimPlanNoAction(int8_t actor) {
    return createPlan(QVPlan::NoAction, actor);
}

// Goes over neighbouring pairs once, from front to back. Changes of -10, -5, -3 and -2 to one
// attribute of one target become -15 and -5: the first takes in the second, whose target is then
// kMerged and no longer matches the third, so the third is free to pair up with the fourth.
void QVAnimPlan::groupSameAffect() {
    // The 1 is added on the left because size() - 1 would wrap round to a huge number for an empty
    // list.
    for (size_t i = 0; i + 1 < m_affects.size(); ++i) {
        QVAnimAffect& affect = m_affects[i];
        QVAnimAffect& next = m_affects[i + 1];
        if (affect.getTarget() != next.getTarget() || affect.getAttrID() != next.getAttrID()) continue;
        // The values are statuses here, and their sum would name a different status or none.
        if (affect.isStatusChange()) continue;
        // Added in 64 bits, since overflow of an int32_t is undefined. The cast back wraps a sum
        // that doesn't fit.
        affect.setChangeValue(static_cast<int32_t>(int64_t{affect.getChangeValue()} + next.getChangeValue()));
        // If one effect has sprite 0 and the other 7, the 7 stays. Of two different sprites only
        // the higher ID is kept.
        affect.setAtkEffectSpriteID(std::max(affect.getAtkEffectSpriteID(), next.getAtkEffectSpriteID()));
        affect.setTargetColSpriteID(std::max(affect.getTargetColSpriteID(), next.getTargetColSpriteID()));
        next.setTarget(kMerged);
    }
    // Erased only after the loop, so that its indexes and references stay valid. An effect that
    // arrived with a negative target goes too.
    std::erase_if(m_affects, [](const QVAnimAffect& affect) { return affect.getTarget() < 0; });
}

std::string QVAnimPlan::getPlanName() const {
    switch (m_planType) {
        case QVPlan::Attack:
            return "[ATTACK]";
        case QVPlan::UseSkill:
            return "[USE_SKILL]";
        case QVPlan::UseItem:
            return "[USE_ITEM]";
        case QVPlan::Defend:
            return "[DEFEND]";
        case QVPlan::Escape:
            return "[ESCAPE]";
        case QVPlan::CatchPet:
            return "[CATCH_PET]";
        case QVPlan::SwitchPet:
            return "[SWITCH_PET]";
        default:
            // The int8_t is promoted to int, so this gives a number and not a character. NoAction
            // has no case and ends up here.
            return "Unknown" + std::to_string(m_planType);
    }
}

std::string QVAnimPlan::toString() {
    RecordText fields;
    fields.add("m_actor", m_actor)
        .add("m_target", m_target)
        .add("m_planType", m_planType)
        .add("m_status", m_status)
        .add("m_msg", m_msg)
        .add("m_dialog", m_dialog);
    // Left out for the other types, for which readFields doesn't fill these fields.
    if (m_planType == QVPlan::Attack || m_planType == QVPlan::UseSkill) {
        fields.add("m_actorMoveType", m_actorMoveType)
            .add("m_actorAttackAniID", m_actorAttackAniID)
            .add("m_actorAttackColType", m_actorAttackColType)
            .add("m_actorReadyAniID", m_actorReadyAniID)
            .add("m_actorSkillReadySpriteID", m_actorSkillReadySpriteID);
    }
    std::string text = "AnimPlan:" + getPlanName() + ":" + std::string(fields) +
                       "  numAnim==" + std::to_string(m_affects.size());
    for (QVAnimAffect& affect : m_affects) text += "\n" + affect.toString();
    return text;
}

// The type has to be known before the branches, because it decides how many bytes follow. A branch
// that reads too much or too little would shift the effects behind it. Members that a type doesn't
// read keep the values they had.
void QVAnimPlan::readFields(QVDataBlock& in) {
    m_actor = in.readSignedByte();
    m_target = in.readSignedByte();
    m_planType = in.readSignedByte();
    m_status = in.readSignedByte();
    m_msg = in.readUTF8wL();
    m_dialog = in.readUTF8wL();
    if (m_planType == QVPlan::UseSkill) {
        m_actorReadyAniID = in.readInt();
        m_actorSkillReadySpriteID = in.readInt();
        m_actorMoveType = in.readSignedByte();
        m_actorAttackAniID = in.readInt();
        m_actorAttackColType = in.readSignedByte();
    } else if (m_planType == QVPlan::SwitchPet) {
        m_petId = in.readInt();
    } else if (m_planType == QVPlan::Attack) {
        m_actorMoveType = in.readSignedByte();
        m_atkHitType = in.readSignedByte();
        m_actorAttackColType = in.readSignedByte();
    }
    // fromBytes can be called on a plan that already has effects; without this the new ones would
    // join the old.
    m_affects.clear();
    for (const auto& affect : in.readObjectList<QVAnimAffect>()) m_affects.push_back(*affect);
}
