#pragma once

#include <string>

#include "game/battle/TAVControlCreator.h"
#include "platform/engine/base/Ref.h"

class CBattlePlan;
class QVItemPlan;
class QVPlan;
class QVPlanUseSkill;
class QVTargetPlan;

/// Replaces the server in a local battle: it decides the result of each command in a round, and what the
/// enemies do.
///
///     handler->handleRound(*battle->getPlan());
///     TAVAniControlProcessor::instance()->setAnimation(handler->getResult());
///
/// Hit points change while the steps are played. So ask for the result of the battle after that.
class TAVTestBattlePlanHandler {
public:
    static TAVTestBattlePlanHandler* instance();

    /// Handles the commands of the player and his pet, and then lets the enemies strike.
    void handleRound(const CBattlePlan& plan);
    void cleanup() { m_result.clear(); }
    void handlePlan(const QVPlan* plan);  ///< Ignores null, and the command to switch pets.
    void handleEnemyPlan();               ///< Every enemy strikes, even a dead one.
    const TAVControlCreator::AnimList& getResult() const { return m_result; }

    enum Result { GoesOn = 0, Side1Won = 1, Side2Won = 2 };
    static Result getBattleResult();
    std::string toStringResult() const;

private:
    void handleAttackPlan(const QVTargetPlan& plan);
    void handleUseSkillPlan(const QVPlanUseSkill& plan);
    void handleUseItemPlan(const QVItemPlan& plan);
    void handleDefendPlan();
    void handleEscapePlan(const QVPlan& plan);
    void handleCatchPlan(const QVItemPlan& plan);

    TAVControlCreator::AnimList m_result;
};
