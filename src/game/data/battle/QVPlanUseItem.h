/*
 * The command to use an item, sent as eight bytes: type 2, target, two for the bag position, four
 * for the item.
 */
#pragma once

#include "game/data/battle/QVItemPlan.h"

class QVPlanUseItem final : public QVItemPlan {
public:
    QVPlanUseItem(int8_t target, int16_t bagPos, int32_t itemID)
        : QVItemPlan(UseItem, target, bagPos, itemID) {}
    explicit QVPlanUseItem(QVDataBlock& in) : QVPlanUseItem(0, 0, 0) { fromBytes(in); }

protected:
    const char* getName() const override { return "UseItem"; }
};
