/*
 * Binds the columns of an online reward to its fields, with three pairs of item and count. A pair
 * whose columns are missing from the row ends up as 0 and 0.
 */
#include "game/data/world/TAVOnlineReward.h"

std::span<const TableColumn<TAVOnlineReward>> TAVOnlineReward::columns() {
    static constexpr TableColumn<TAVOnlineReward> list[] = {
        {"id", &TAVOnlineReward::id},           {"time", &TAVOnlineReward::time},
        {"itemID1", &TAVOnlineReward::itemID1}, {"itemCount1", &TAVOnlineReward::itemCount1},
        {"itemID2", &TAVOnlineReward::itemID2}, {"itemCount2", &TAVOnlineReward::itemCount2},
        {"itemID3", &TAVOnlineReward::itemID3}, {"itemCount3", &TAVOnlineReward::itemCount3},
    };
    return list;
}
