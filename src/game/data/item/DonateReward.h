#pragma once

#include "game/data/tables/TableRow.h"

/// What a number of donations earns: up to three items. An id or a count below 1 means that there is no item.
class DonateReward : public TableRow<DonateReward> {
public:
    int16_t donateCount = 0;
    int32_t rewardItemID1 = 0;
    int8_t rewardItemCount1 = 0;
    int32_t rewardItemID2 = 0;
    int8_t rewardItemCount2 = 0;
    int32_t rewardItemID3 = 0;
    int8_t rewardItemCount3 = 0;

    static std::span<const TableColumn<DonateReward>> columns();
};
