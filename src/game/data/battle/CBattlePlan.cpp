/*
 * Drops both commands together and prints them, with "null" standing for one not chosen.
 */
#include "game/data/battle/CBattlePlan.h"

void CBattlePlan::reset() {
    removePlayerPlan();
    removePetPlan();
}

std::string CBattlePlan::toString() const {
    const auto text = [](QVPlan* plan) { return plan ? plan->toString() : "null"; };
    return " m_playerPlan=" + text(getPlayerPlan()) + " m_petPlan=" + text(getPetPlan());
}
