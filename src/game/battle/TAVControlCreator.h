#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "platform/engine/base/Ref.h"

class CBattleModel;
class TAVAniControlGroup;

/// Turns the server's record of a round into steps that can be played.
///
/// To know who dies and who stands up again, it changes the fighters' display points on the way. Afterwards
/// they are those of the round's end: call TAVBattle::updateAllDisplayValue before the round plays. All
/// operations add steps to the given group.
class TAVControlCreator {
public:
    using AnimList = std::vector<engine::Ref<QVAnim>>;
    using AffectList = std::vector<QVAnimAffect>;

    /// Also plays the steps.
    static TAVAniControlGroup* createControlGroupByAnimList(const AnimList& records);
    static void addControlByAnimList(TAVAniControlGroup* group, const AnimList& records);
    static void addControlByAnim(TAVAniControlGroup* group, QVAnim* record);
    static void addControlByAnimPlan(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void addControlByAnimAffect(TAVAniControlGroup* group, const QVAnimAffect& affect);

private:
    // What a fighter does
    static void handlePlan(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanAttack(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanUseItem(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanDefend(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanEscape(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanCatchPet(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void handlePlanSwitchPet(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static bool switchPet(TAVAniControlGroup* group, int32_t petId, int8_t position);
    static void addReadyMotion(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void addBattleDialog(TAVAniControlGroup* group, int8_t actor, const std::string& text);

    // The effects of an attack: when the actor runs to the target, and when he stays where he is
    static TAVAniControlGroup* handleAffectMove(const AffectList& affects);
    static TAVAniControlGroup* handleAffectNotMove(const QVAnimPlan& plan, const AffectList& affects);

    // Changes of one fighter's hit points
    static void handleHPChange(TAVAniControlGroup* group, CBattleModel& model, const QVAnimAffect& affect);
    static void handleRecoverHP(TAVAniControlGroup* group, int8_t position, int32_t change);
    static void handleDamage(TAVAniControlGroup* group, const CBattleModel& model,
                             const QVAnimAffect& affect);
    static void handleAttackNormal(TAVAniControlGroup* group, const QVAnimAffect& affect);
    static void handleAttackMiss(TAVAniControlGroup* group, int8_t position);
    static void handleAttackCritical(TAVAniControlGroup* group, const QVAnimAffect& affect);

    // Changes of the records
    static void updateAllModelStatus(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void updateAllModelValue(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void updateModelValue(TAVAniControlGroup* group, const QVAnimAffect& affect);
};
