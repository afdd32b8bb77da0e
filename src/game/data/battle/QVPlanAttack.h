/*
 * The plain attack, sent as two bytes: type 0 and the target.
 */
#pragma once

#include "game/data/battle/QVTargetPlan.h"

class QVPlanAttack final : public QVTargetPlan {
public:
    explicit QVPlanAttack(int8_t target) : QVTargetPlan(Attack, target) {}
    /* The delegated constructor gives the target a value before the bytes replace it. */
    explicit QVPlanAttack(QVDataBlock& in) : QVPlanAttack(int8_t{0}) { fromBytes(in); }

protected:
    const char* getName() const override { return "Attack"; }
};
