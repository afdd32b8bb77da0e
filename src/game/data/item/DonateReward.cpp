/*
 * Ties the column names of the donation reward table to the members of a row, as id and count
 * pairs.
 */
#include "game/data/item/DonateReward.h"

std::span<const TableColumn<DonateReward>> DonateReward::columns() {
    // Must outlive the call, as the span refers to it.
    static constexpr TableColumn<DonateReward> list[] = {
        {"donateCount", &DonateReward::donateCount},
        {"rewardItemID1", &DonateReward::rewardItemID1},
        {"rewardItemCount1", &DonateReward::rewardItemCount1},
        {"rewardItemID2", &DonateReward::rewardItemID2},
        {"rewardItemCount2", &DonateReward::rewardItemCount2},
        {"rewardItemID3", &DonateReward::rewardItemID3},
        {"rewardItemCount3", &DonateReward::rewardItemCount3},
    };
    return list;
}
