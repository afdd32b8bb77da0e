/*
 * The command to catch a pet, sent as eight bytes: type 5, target, two for the bag position, four
 * for the item.
 */
#pragma once

#include "game/data/battle/QVItemPlan.h"

class QVPlanCatchPet final : public QVItemPlan {
public:
    QVPlanCatchPet(int8_t target, int16_t bagPos, int32_t itemID)
        : QVItemPlan(CatchPet, target, bagPos, itemID) {}
    explicit QVPlanCatchPet(QVDataBlock& in) : QVPlanCatchPet(0, 0, 0) { fromBytes(in); }

protected:
    const char* getName() const override { return "CatchPet"; }
};
