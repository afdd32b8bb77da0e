#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "platform/engine/base/Ref.h"

class CBattleModel;
class TAVAniControlGroup;

/// Turns the server's account of a round into steps that can be played.
///
/// It goes through the round once, to know who falls and who rises: the fighters' points on the screen are
/// those of the round's end when it is done. All operations fill the group that is handed in.
class TAVControlCreator {
public:
    using AnimList = std::vector<engine::Ref<QVAnim>>;
    using AffectList = std::vector<QVAnimAffect>;

    static TAVAniControlGroup* createControlGroupByAnimList(const AnimList& records);  ///< And plays them.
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

    // What comes of it: close by, or over a distance
    static TAVAniControlGroup* handleAffectMove(const AffectList& affects);
    static TAVAniControlGroup* handleAffectNotMove(const QVAnimPlan& plan, const AffectList& affects);

    // What it does to one fighter's hit points
    static void handleHPChange(TAVAniControlGroup* group, CBattleModel& model, const QVAnimAffect& affect);
    static void handleRecoverHP(TAVAniControlGroup* group, int8_t position, int32_t change);
    static void handleDamage(TAVAniControlGroup* group, const CBattleModel& model,
                             const QVAnimAffect& affect);
    static void handleAttackNormal(TAVAniControlGroup* group, const QVAnimAffect& affect);
    static void handleAttackMiss(TAVAniControlGroup* group, int8_t position);
    static void handleAttackCritical(TAVAniControlGroup* group, const QVAnimAffect& affect);

    // What the records learn of it
    static void updateAllModelStatus(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void updateAllModelValue(TAVAniControlGroup* group, const QVAnimPlan& plan);
    static void updateModelValue(TAVAniControlGroup* group, const QVAnimAffect& affect);
};
