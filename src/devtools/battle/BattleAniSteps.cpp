/*
 * Turns short calls into the controls that the processor plays. Simple steps wrap one control; the
 * others fill a group and return it as one step, so that both kinds fit into the same lists and
 * can be nested. Whether the next step is held up depends on WaitsForEnd, which plays() and
 * wholeEffect() pass on.
 */
#include "devtools/battle/BattleAniSteps.h"

#include "game/battle/TAVAniControlBlendHPBar.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlSetAni.h"
#include "game/battle/TAVAniControlShowSpecialEffectAni.h"
#include "game/battle/TAVAniControlSkillEffect.h"
#include "game/battle/TAVAniControlWaitUntilAnimation.h"
#include "game/battle/TAVBattleAniHelper.h"

namespace BattleAniSteps {

namespace {

// Keeps the order of the list; an empty list leaves the group empty. Only the pointers are taken,
// as the list itself ends with the caller's expression.
TAVAniControlGroup* filled(TAVAniControlGroup* group, Steps steps) {
    for (TAVAniControl* step : steps) group->addControl(step);
    return group;
}

}  // namespace

TAVAniControlGroup* inSequence(Steps steps) {
    return filled(TAVAniControlGroup::create(), steps);
}

TAVAniControlGroup* atOnce(Steps steps) {
    return filled(TAVAniControlGroup::createParallel(), steps);
}

// Motions

TAVAniControl* begins(int8_t position, int motion) {
    return TAVAniControlSetAni::create(position, motion);
}

// One list entry belongs to one landing. To start several things at the same blow, wrap them in a
// group: {inSequence({a, b})} is one entry, {a, b} are two.
TAVAniControl* plays(int8_t position, int motion, Steps whenItLands) {
    auto* control = TAVAniControlSetAni::create(position, motion, TAVAniControl::WaitsForEnd);
    for (TAVAniControl* step : whenItLands) control->addCheckFrameControl(step);
    return control;
}

TAVAniControl* stands(int8_t position) {
    return begins(position, BattleAni::Stand);
}

TAVAniControl* getsReady(int8_t position) {
    // The same motion number that the skill records give as actorReadyAniID.
    constexpr int kReady = 7;
    return plays(position, kReady);
}

// Unlike stands(), this doesn't set the motion, so an earlier step has to bring the fighter back
// to Stand.
TAVAniControl* waitsUntilStanding(int8_t position) {
    return TAVAniControlWaitUntilAnimation::create(position, BattleAni::Stand);
}

// The helper may add what it needs to the group; the caller still gets a single step.
TAVAniControl* runsTo(int8_t position, int8_t target) {
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    TAVBattleAniHelper::move(group, position, target);
    return group;
}

TAVAniControl* runsHome(int8_t position) {
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    TAVBattleAniHelper::moveBack(group, position, position);
    return group;
}

// Effects

TAVAniControl* skillEffect(int8_t position, int32_t file) {
    return TAVAniControlSkillEffect::create(position, file);
}

// Passes no WaitsForEnd, which is the only difference from wholeEffect().
TAVAniControl* effect(int8_t position, int32_t file, int animation) {
    return TAVAniControlShowSpecialEffectAni::create(position, file, animation);
}

TAVAniControl* wholeEffect(int8_t position, int32_t file, int animation) {
    return TAVAniControlShowSpecialEffectAni::create(position, file, animation, TAVAniControl::WaitsForEnd);
}

TAVAniControl* hit(int8_t position, int32_t change, int32_t skillFile) {
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    TAVBattleAniHelper::showDamage(group, position, change, skillFile);
    return group;
}

// Differs from hit() in the helper it calls and in the weight, which is Normal unless the caller
// says otherwise.
TAVAniControl* lastHit(int8_t position, int32_t change, int32_t skillFile,
                       TAVAniControlShowDamage::Weight weight) {
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    TAVBattleAniHelper::showDamageLastHit(group, position, change, skillFile, weight);
    return group;
}

// The bar comes before the number, and both get the same change: loses(14, 600, 100) gives 600 to
// the bar only. No motion is included, so add Hurt separately.
TAVAniControl* loses(int8_t position, int32_t pointsBefore, int32_t change) {
    return inSequence({TAVAniControlBlendHPBar::create(position, pointsBefore, change),
                       TAVAniControlShowDamage::create(position, change)});
}

}  // namespace BattleAniSteps
