/*
 * The defend command, which has no fields and is sent as the single byte 3.
 */
#pragma once

#include "game/data/battle/QVPlan.h"

class QVPlanDefend final : public QVPlan {
public:
    QVPlanDefend() : QVPlan(Defend) {}
    explicit QVPlanDefend(QVDataBlock& in) : QVPlanDefend() { fromBytes(in); }

protected:
    const char* getName() const override { return "Defend"; }
};
