#pragma once

class CBattlePlan;

/// Hears of every command that the player, or the automatic mode in his place, has chosen.
class TAVBattlePlanEventHandler {
public:
    virtual ~TAVBattlePlanEventHandler() = default;
    virtual void handlePlan(CBattlePlan* plan) = 0;
};
