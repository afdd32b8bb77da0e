#pragma once

class CBattlePlan;

/// Is called each time TAVBattle gets a command. The commands of `TAVBattleUtil::setAutoPlan` don't call it.
class TAVBattlePlanEventHandler {
public:
    virtual ~TAVBattlePlanEventHandler() = default;
    virtual void handlePlan(CBattlePlan* plan) = 0;
};
