/*
 * Turns the records of a battle round into a tree of animation steps: nested groups that run in
 * sequence or in parallel, filled here and played later. A plan record becomes a sequence with the
 * actor's motions, then the effects on the targets, then steps that update the fighters' data; a
 * lone effect record goes straight into the given group. Some state already changes while the tree
 * is built: the displayed hit points, the pet that holds a position, and statuses that are
 * removed. Later records are built from that state, so records must be handled once and in the
 * order of the round.
 */
#include "game/battle/TAVControlCreator.h"

#include <algorithm>

#include "game/battle/TAVAniControlAddCharacter.h"
#include "game/battle/TAVAniControlAddStatus.h"
#include "game/battle/TAVAniControlBattleDialog.h"
#include "game/battle/TAVAniControlBlendHPBar.h"
#include "game/battle/TAVAniControlChangeHP.h"
#include "game/battle/TAVAniControlCharacterEscape.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlMsgToast.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVAniControlRemoveCharacter.h"
#include "game/battle/TAVAniControlRemoveStatus.h"
#include "game/battle/TAVAniControlResurrect.h"
#include "game/battle/TAVAniControlSetAni.h"
#include "game/battle/TAVAniControlShowDamage.h"
#include "game/battle/TAVAniControlShowDead.h"
#include "game/battle/TAVAniControlShowNumber.h"
#include "game/battle/TAVAniControlShowSpecialEffectAni.h"
#include "game/battle/TAVAniControlSkillEffect.h"
#include "game/battle/TAVAniControlSkillLaunch.h"
#include "game/battle/TAVAniControlUpdateModelStatus.h"
#include "game/battle/TAVAniControlUpdateModelValue.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleAniHelper.h"
#include "game/battle/TAVBattleAniMapper.h"
#include "game/data/battle/QVPlan.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using SetAni = TAVAniControlSetAni;
using SpecialEffect = TAVAniControlShowSpecialEffectAni;

namespace {

// Other values count as a normal hit, see handleDamage.
enum HitType : int8_t { Missed = 1, Critical = 2 };
// With other values the actor strikes from its place.
enum MoveType : int8_t { RunsToTarget = 1 };
enum DeliveryType : int8_t { FliesToTarget = 1 };

// The files of effects that don't belong to a skill, and their motions.
constexpr int32_t kHealing = 5, kWords = 10, kNet = 87;
// Motion numbers inside the kWords file; they mean nothing in other files.
enum WordsMotion { CriticalWord = 1, MissWord = 2, DefendWord = 3, EscapeWord = 4 };
// A throw shows NetFlies first, then NetHolds or NetBreaks, depending on the result.
enum NetMotion { NetFlies = 0, NetHolds = 1, NetBreaks = 2 };

// The new group hangs in its parent before it is filled. Its place among the parent's steps is
// therefore fixed by this call, not by when its own steps are added.
TAVAniControlGroup* addSequence(TAVAniControlGroup* parent) {
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    parent->addControl(group);
    return group;
}

// Like addSequence, but the steps inside start together. Wrap several steps for one target in a
// sequence of their own before adding them here, or they would overlap.
TAVAniControlGroup* addParallel(TAVAniControlGroup* parent) {
    TAVAniControlGroup* group = TAVAniControlGroup::createParallel();
    parent->addControl(group);
    return group;
}

// The motion id is looked up for the position now, while the tree is built, not when the step is
// played.
void addMotion(TAVAniControlGroup* group, int8_t position, BattleAni::CharacterAniType type,
               TAVAniControl::Waiting waiting = TAVAniControl::GoesOn) {
    group->addControl(SetAni::create(position, TAVBattleAniMapper::getAniID(type, position), waiting));
}

void addSpecialEffect(TAVAniControlGroup* group, int8_t position, int32_t file, int motion,
                      TAVAniControl::Waiting waiting = TAVAniControl::GoesOn) {
    group->addControl(SpecialEffect::create(position, file, motion, waiting));
}

// Callers pass the sprite ids of the records unchecked: 0 or less means that there is no effect,
// and no step is added.
void addSkillEffect(TAVAniControlGroup* group, int8_t position, int32_t sprite) {
    if (sprite > 0) group->addControl(TAVAniControlSkillEffect::create(position, sprite));
}

}  // namespace

// ---- The round

TAVAniControlGroup* TAVControlCreator::createControlGroupByAnimList(const AnimList& records) {
    return TAVAniControlProcessor::instance()->setAnimation(records);
}

void TAVControlCreator::addControlByAnimList(TAVAniControlGroup* group, const AnimList& records) {
    if (!group) return engine::log("getAniControlGroupWithAnimList: controlGroup is NULL");
    for (QVAnim* record : records) {
        if (record) addControlByAnim(group, record);
    }
}

// The type of the record decides: a plan gets its own sequence, so its steps stay together, while
// a lone effect is added to the group directly, followed by its data update.
void TAVControlCreator::addControlByAnim(TAVAniControlGroup* group, QVAnim* record) {
    if (auto* plan = dynamic_cast<QVAnimPlan*>(record)) {
        // Must come before the steps are built, as both the animation and the value updates read
        // the plan's list of effects.
        plan->groupSameAffect();
        addControlByAnimPlan(addSequence(group), *plan);
    } else if (const auto* affect = dynamic_cast<QVAnimAffect*>(record)) {
        addControlByAnimAffect(group, *affect);
        updateModelValue(group, *affect);
    }
    // Added after the record's own steps, and also when there are none, for example because the
    // actor of the plan is already dead.
    group->addControl(TAVAniControlMsgToast::create(record->getMsg()));
}

void TAVControlCreator::addControlByAnimPlan(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const CBattleModel* actor = TAVBattle::instance()->getModel(plan.getActor());
    // handleHPChange changes the displayed hit points while the tree is built. A fighter killed by
    // an earlier record of the round is therefore dead here already, and its later plan adds no
    // motions, no effects and no updates.
    if (actor && actor->isDisplayDead()) return;
    handlePlan(group, plan);
    updateAllModelStatus(group, plan);
    updateAllModelValue(group, plan);
}

// Builds only what is seen of an effect; the fighter's data is changed by updateModelValue.
// Attributes other than hit points and statuses have no animation, but their values are still
// updated there.
void TAVControlCreator::addControlByAnimAffect(TAVAniControlGroup* group, const QVAnimAffect& affect) {
    const int8_t target = affect.getTarget();
    // Meaningful only for the two status cases, where the change value holds the status instead of
    // an amount.
    const char status = TAVBattleAniHelper::getStatusCharacter(affect.getChangeValue());
    switch (affect.getAttrID()) {
        case TAVAttrID::Hp:
            // Without a fighter at the position there is nothing to show, and the effect adds no
            // steps here.
            if (CBattleModel* model = TAVBattle::instance()->getModel(target)) {
                handleHPChange(group, *model, affect);
            }
            break;
        case TAVAttrID::AddStatus:
            return group->addControl(TAVAniControlAddStatus::create(target, status));
        case TAVAttrID::RemoveStatus:
            return group->addControl(TAVAniControlRemoveStatus::create(target, status));
        default:
            break;
    }
}

// ---- What a fighter does

void TAVControlCreator::handlePlan(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    switch (plan.getPlanType()) {
        case QVPlan::Attack:
        case QVPlan::UseSkill:
            return handlePlanAttack(group, plan);
        case QVPlan::UseItem:
            return handlePlanUseItem(group, plan);
        case QVPlan::Defend:
            return handlePlanDefend(group, plan);
        case QVPlan::Escape:
            return handlePlanEscape(group, plan);
        case QVPlan::CatchPet:
            return handlePlanCatchPet(group, plan);
        case QVPlan::SwitchPet:
            return handlePlanSwitchPet(group, plan);
        default:
            break;
    }
}

// Builds the ready phase, the run to the target if there is one, the blow, and the way back. The
// effects on the targets hang on the blow itself instead of following it, so they belong to a
// frame of the motion and not to its end.
void TAVControlCreator::handlePlanAttack(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    constexpr int32_t kSparkOfPlainBlow = 301;
    const int8_t actor = plan.getActor();
    const bool isRunning = plan.getActorMoveType() == RunsToTarget;
    // A copy, so the sparks filled in below reach the animation only and the plan keeps its own
    // values.
    AffectList affects = plan.getAnimAffects();
    int motion = plan.getActorAttackAniID();
    // Ids from the record must be adapted to the fighter's look; those from getAniID below are
    // looked up for the position already.
    if (motion > 0) motion = TAVBattleAniMapper::getFashionAniID(motion, actor);
    if (plan.getPlanType() == QVPlan::Attack) {
        // A plain attack ignores the motion of the record. Effects without a spark, marked by 0,
        // get the one for plain blows; a spark named by the record stays.
        motion = TAVBattleAniMapper::getAniID(BattleAni::FrontAttack, actor);
        for (QVAnimAffect& affect : affects) {
            if (affect.getTargetColSpriteID() == 0) affect.setTargetColSpriteID(kSparkOfPlainBlow);
        }
    }
    // Reached with 0 when a skill names no motion of its own, so that the actor still makes a
    // visible move.
    if (motion == 0) motion = TAVBattleAniMapper::getAniID(BattleAni::Attack, actor);

    addReadyMotion(group, plan);
    // The run goes to the main target of the plan, even when the effects hit several fighters.
    if (isRunning) TAVBattleAniHelper::move(group, actor, plan.getTarget());
    SetAni* blow = SetAni::create(actor, motion, SetAni::WaitsForEnd);
    blow->addCheckFrameControl(isRunning ? handleAffectMove(affects) : handleAffectNotMove(plan, affects));
    group->addControl(blow);
    // The way back takes the place of the Stand motion that ends an attack made on the spot.
    if (isRunning) return TAVBattleAniHelper::moveBack(group, actor, actor);
    addMotion(group, actor, BattleAni::Stand);
}

// Effect, motion and speech start together, and the blow follows this group. Each part is
// optional, so the group can stay empty.
void TAVControlCreator::addReadyMotion(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const int8_t actor = plan.getActor();
    TAVAniControlGroup* ready = addParallel(group);
    addSkillEffect(ready, actor, plan.getActorSkillReadySpriteID());
    if (plan.getActorReadyAniID() > 0) {
        const int motion = TAVBattleAniMapper::getFashionAniID(plan.getActorReadyAniID(), actor);
        ready->addControl(SetAni::create(actor, motion, SetAni::WaitsForEnd));
    }
    addBattleDialog(ready, actor, plan.getDialog());
}

void TAVControlCreator::handlePlanUseItem(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const int8_t actor = plan.getActor();
    TAVAniControlGroup* call = addParallel(group);
    addMotion(call, actor, BattleAni::Cast, SetAni::WaitsForEnd);
    addBattleDialog(call, actor, plan.getDialog());
    // The effects get a group of their own after the cast: the item works on its targets at the
    // same time, but not before the actor's motion has ended.
    TAVAniControlGroup* effects = addParallel(group);
    for (const QVAnimAffect& affect : plan.getAnimAffects()) {
        addControlByAnimAffect(addSequence(effects), affect);
    }
    if (!plan.getAnimAffects().empty()) addMotion(group, actor, BattleAni::Stand);
}

// No Stand motion is added at the end, unlike after an attack, so the actor keeps its defending
// pose as far as this plan goes.
void TAVControlCreator::handlePlanDefend(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const int8_t actor = plan.getActor();
    TAVAniControlGroup* all = addParallel(group);
    addSpecialEffect(all, actor, kWords, DefendWord);
    addMotion(all, actor, BattleAni::Defend);
    addBattleDialog(all, actor, plan.getDialog());
}

void TAVControlCreator::handlePlanEscape(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const int8_t actor = plan.getActor();
    TAVAniControlGroup* all = addParallel(group);
    addSpecialEffect(all, actor, kWords, EscapeWord);
    addBattleDialog(all, actor, plan.getDialog());
    addMotion(all, actor, BattleAni::RunBack);
    // A failed escape ends here with the actor standing at its position again. Only a successful
    // one goes on to the steps that take the fighter away, with the removal last because the steps
    // before it still need the fighter.
    if (plan.getStatus() != QVAnimPlan::SUCCEEDED) return addMotion(group, actor, BattleAni::Stand);
    group->addControl(TAVAniControlCharacterEscape::create(actor, TAVAniControlCharacterEscape::StaysAsItIs));
    group->addControl(TAVAniControlRemoveCharacter::create(actor));
}

void TAVControlCreator::handlePlanCatchPet(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    const int8_t actor = plan.getActor(), target = plan.getTarget();
    addMotion(group, actor, BattleAni::Cast, SetAni::WaitsForEnd);
    addSpecialEffect(group, target, kNet, NetFlies, SetAni::WaitsForEnd);
    if (plan.getStatus() == QVAnimPlan::SUCCEEDED) {
        addSpecialEffect(group, target, kNet, NetHolds);
        // In a catch plan the dialog text is not spoken: it completes the message "caught ...", so
        // it has to hold the name of the catch.
        group->addControl(TAVAniControlMsgToast::create("捕捉到" + plan.getDialog()));
        group->addControl(TAVAniControlRemoveCharacter::create(target));
    } else {
        addSpecialEffect(group, target, kNet, NetBreaks, SetAni::WaitsForEnd);
    }
    addMotion(group, actor, BattleAni::Stand);
}

void TAVControlCreator::handlePlanSwitchPet(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    constexpr bool kFromOffScreen = true;
    const int8_t actor = plan.getActor(), target = plan.getTarget();
    TAVAniControlGroup* call = addParallel(group);
    addBattleDialog(call, actor, plan.getDialog());
    addMotion(call, actor, BattleAni::Cast, SetAni::WaitsForEnd);
    // The status is tested first because switchPet changes the battle at once. After a failed
    // plan, or with an unknown pet, the position keeps its fighter, which just stands.
    if (plan.getStatus() == QVAnimPlan::SUCCEEDED && switchPet(group, plan.getPetId(), target)) {
        group->addControl(TAVAniControlAddCharacter::create(target, kFromOffScreen));
        TAVBattleAniHelper::runIn(group, target);
    } else {
        addMotion(group, target, BattleAni::Stand);
    }
    addMotion(group, actor, BattleAni::Stand, SetAni::WaitsForEnd);
}

/// The old pet leaves when the steps are played. The new pet gets the position now, as the rest of the round
/// is about the new pet.
bool TAVControlCreator::switchPet(TAVAniControlGroup* group, int32_t petId, int8_t position) {
    TAVBattle* battle = TAVBattle::instance();
    // Looked up before anything is changed, so an unknown id leaves both the battle and the group
    // untouched.
    CBattleModel* pet = battle->getPet(petId);
    if (!pet) {
        engine::log("switchPet: unknown pet=%d", petId);
        return false;
    }
    // The old fighter must be fetched before switchBattlePet gives the position to the new one. If
    // it is dead it doesn't run out and is just removed; if the position is empty, neither step is
    // added.
    if (CBattleModel* old = battle->getModel(position)) {
        if (!old->isDisplayDead()) {
            addMotion(group, position, BattleAni::RunBack);
            group->addControl(
                TAVAniControlCharacterEscape::create(position, TAVAniControlCharacterEscape::StaysAsItIs));
        }
        group->addControl(TAVAniControlRemoveCharacter::create(position));
    }
    battle->switchBattlePet(petId, position);
    pet->getData()->entersFromOffScreen = true;
    // Other players' pets are switched through here too; only a pet that CWorld finds among the
    // player's own may become the battle's own pet.
    if (CWorld::instance()->getMyPet(petId)) battle->setMyPet(pet);
    return true;
}

void TAVControlCreator::addBattleDialog(TAVAniControlGroup* group, int8_t actor, const std::string& text) {
    if (!text.empty()) group->addControl(TAVAniControlBattleDialog::create(actor, text));
}

// ---- The effects of an attack

TAVAniControlGroup* TAVControlCreator::handleAffectMove(const AffectList& affects) {
    TAVAniControlGroup* all = TAVAniControlGroup::createParallel();
    for (const QVAnimAffect& affect : affects) {
        TAVAniControlGroup* one = addSequence(all);
        addSkillEffect(one, affect.getTarget(), affect.getAtkEffectSpriteID());
        addControlByAnimAffect(one, affect);
    }
    return all;
}

// For an actor that strikes from its place. All flights form one parallel group and all hits a
// second one after it, so nobody reacts before the last projectile has arrived. With three
// targets, three launches start together, then three hit sequences. Without flights the first
// group stays empty and the hits come at once. The caller must attach the result.
TAVAniControlGroup* TAVControlCreator::handleAffectNotMove(const QVAnimPlan& plan,
                                                           const AffectList& affects) {
    TAVAniControlGroup* both = TAVAniControlGroup::create();
    TAVAniControlGroup* flights = addParallel(both);
    TAVAniControlGroup* hits = addParallel(both);
    for (const QVAnimAffect& affect : affects) {
        const int32_t sprite = affect.getAtkEffectSpriteID();
        if (plan.getActorAttackColType() == FliesToTarget && sprite > 0) {
            flights->addControl(
                TAVAniControlSkillLaunch::create(plan.getActor(), affect.getTarget(), sprite));
        }
        addControlByAnimAffect(addSequence(hits), affect);
    }
    return both;
}

// ---- Changes of one fighter's hit points

void TAVControlCreator::handleHPChange(TAVAniControlGroup* group, CBattleModel& model,
                                       const QVAnimAffect& affect) {
    const int8_t position = affect.getTarget();
    const int32_t change = affect.getChangeValue();
    // Has to be read before changeDisplayHP: comparing it with the state afterwards tells whether
    // this change killed or revived the fighter. A further hit on a dead fighter thus doesn't show
    // its death again.
    const bool wasDead = model.isDisplayDead();
    if (change > 0) {
        handleRecoverHP(group, position, change);
    } else {
        handleDamage(group, model, affect);
    }
    // Must follow handleDamage, which hands the old value to the bar. With 100 points shown and a
    // change of -30, the bar gets 100 and -30; a second hit of -20 in the same round then starts
    // from 70.
    model.changeDisplayHP(change);
    group->addControl(TAVAniControlChangeHP::create(position, change));
    if (wasDead == model.isDisplayDead()) return;
    if (wasDead) {
        group->addControl(TAVAniControlResurrect::create(position));
    } else {
        group->addControl(TAVAniControlShowDead::create(position));
    }
}

void TAVControlCreator::handleRecoverHP(TAVAniControlGroup* group, int8_t position, int32_t change) {
    addSpecialEffect(group, position, kHealing, 0);
    group->addControl(TAVAniControlShowNumber::create(position, change, TAVAniControlShowNumber::Healing));
}

// The bar and the number depend on the change, the reaction on the hit type. A miss with a change
// of 0 therefore shows no number, but still the word and the dodge.
void TAVControlCreator::handleDamage(TAVAniControlGroup* group, const CBattleModel& model,
                                     const QVAnimAffect& affect) {
    const int8_t position = affect.getTarget();
    const int32_t change = affect.getChangeValue();
    const bool isCritical = affect.getAtkHitType() == Critical;
    if (change != 0) {
        group->addControl(TAVAniControlBlendHPBar::create(position, model.getDisplayHP(), change));
        group->addControl(TAVAniControlShowDamage::create(
            position, change,
            isCritical ? TAVAniControlShowDamage::Critical : TAVAniControlShowDamage::Normal));
    }
    if (isCritical) return handleAttackCritical(group, affect);
    if (affect.getAtkHitType() == Missed) return handleAttackMiss(group, position);
    handleAttackNormal(group, affect);
}

void TAVControlCreator::handleAttackNormal(TAVAniControlGroup* group, const QVAnimAffect& affect) {
    constexpr int32_t kPlainSpark = 1;
    // A normal hit always has a spark: a skill that names none, with 0, gets number 1, while a
    // plain attack arrives with 301 or its own and keeps it.
    addSkillEffect(group, affect.getTarget(), std::max(affect.getTargetColSpriteID(), kPlainSpark));
    addMotion(group, affect.getTarget(), BattleAni::Hurt, SetAni::WaitsForEnd);
    addMotion(group, affect.getTarget(), BattleAni::Stand);
}

void TAVControlCreator::handleAttackMiss(TAVAniControlGroup* group, int8_t position) {
    addSpecialEffect(group, position, kWords, MissWord);
    addMotion(group, position, BattleAni::Dodge, SetAni::WaitsForEnd);
    addMotion(group, position, BattleAni::Stand);
}

void TAVControlCreator::handleAttackCritical(TAVAniControlGroup* group, const QVAnimAffect& affect) {
    // There is no fallback here as for normal hits: with a spark of 0 only the motions and the
    // word are shown.
    addSkillEffect(group, affect.getTarget(), affect.getTargetColSpriteID());
    addMotion(group, affect.getTarget(), BattleAni::Hurt, SetAni::WaitsForEnd);
    addMotion(group, affect.getTarget(), BattleAni::Stand);
    addSpecialEffect(group, affect.getTarget(), kWords, CriticalWord);
}

// ---- Changes of the records

void TAVControlCreator::updateAllModelStatus(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    group->addControl(TAVAniControlUpdateModelStatus::create(plan.getActor(), plan.getTarget(),
                                                             plan.getPlanType(), plan.getStatus()));
}

// Reads the plan's own list, not the copy that handlePlanAttack changes. Hit points are included:
// the data of the fighter is updated here, apart from the displayed value.
void TAVControlCreator::updateAllModelValue(TAVAniControlGroup* group, const QVAnimPlan& plan) {
    for (const QVAnimAffect& affect : plan.getAnimAffects()) updateModelValue(group, affect);
}

/// A status that the fighter has already is removed now, so that the overlay doesn't draw it while the round
/// plays. A status that comes and goes in this round is removed by a step.
void TAVControlCreator::updateModelValue(TAVAniControlGroup* group, const QVAnimAffect& affect) {
    CBattleModel* model = TAVBattle::instance()->getModel(affect.getTarget());
    const bool isRemoval = affect.getAttrID() == TAVAttrID::RemoveStatus;
    // A status added earlier in this round exists only as a waiting step, so the fighter doesn't
    // have it yet and this test fails. The removal then becomes a step as well and is played after
    // the one that adds the status.
    if (isRemoval && model && model->getData()->hasBuffStatus(affect.getChangeValue())) {
        return model->addValue(affect.getAttrID(), affect.getChangeValue());
    }
    group->addControl(TAVAniControlUpdateModelValue::create(affect.getTarget(), affect.getAttrID(),
                                                            affect.getChangeValue()));
}
