/*
 * The escape command, which has no fields and is sent as the single byte 4.
 */
#pragma once

#include "game/data/battle/QVPlan.h"

class QVPlanEscape final : public QVPlan {
public:
    QVPlanEscape() : QVPlan(Escape) {}
    explicit QVPlanEscape(QVDataBlock& in) : QVPlanEscape() { fromBytes(in); }

protected:
    const char* getName() const override { return "Escape"; }
};
