#pragma once

#include "game/data/battle/CBattlePlan.h"
#include "game/net/msg/TAVFieldMsg.h"

/// The commands of a round. A missing command leaves its field empty.
class TAVMsgBattlePlan : public TAVFieldMsg<TAVMsgBattlePlan, 18> {
public:
    TAVMsgBattlePlan(const CBattlePlan& plan, int8_t round)
        : TAVFieldMsg(round, command(plan.getPlayerPlan()), command(plan.getPetPlan())) {}

private:
    static Text command(QVPlan* plan) { return raw(plan ? plan->toByteHex() : ""); }
};
