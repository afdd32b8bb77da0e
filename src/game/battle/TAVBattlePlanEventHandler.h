#pragma once

class CBattlePlan;

/// Is called for every command that the player or the automatic mode has chosen.
class TAVBattlePlanEventHandler {
public:
    virtual ~TAVBattlePlanEventHandler() = default;
    virtual void handlePlan(CBattlePlan* plan) = 0;
};
