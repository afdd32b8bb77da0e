#pragma once

#include <string>

#include "game/battle/TAVControlCreator.h"
#include "platform/engine/base/Ref.h"

class CBattlePlan;
class QVItemPlan;
class QVPlan;
class QVPlanUseSkill;
class QVTargetPlan;

/// Plays the servers' part in a battle without them: it says what comes of the commands of a round, and what
/// the enemies do.
///
///     handler->handleRound(*battle->getPlan());
///     TAVAniControlProcessor::instance()->setAnimation(handler->getResult());
///
/// Hit points change when the steps are played, so the result of the battle is known after that.
class TAVTestBattlePlanHandler {
public:
    static TAVTestBattlePlanHandler* instance();

    void handleRound(const CBattlePlan& plan);  ///< The following, for the player, his pet and the enemies.
    void cleanup() { m_result.clear(); }
    void handlePlan(const QVPlan* plan);  ///< Nothing comes of null, or of another pet's coming.
    void handleEnemyPlan();               ///< Each of them strikes, whatever state it is in.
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
