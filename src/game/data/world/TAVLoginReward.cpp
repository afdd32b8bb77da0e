/*
 * Binds the columns of a login reward to its fields; the names are the keys looked up in the row.
 */
#include "game/data/world/TAVLoginReward.h"

std::span<const TableColumn<TAVLoginReward>> TAVLoginReward::columns() {
    static constexpr TableColumn<TAVLoginReward> list[] = {
        {"month", &TAVLoginReward::month},
        {"day", &TAVLoginReward::day},
        {"itemID", &TAVLoginReward::itemID},
        {"itemCount", &TAVLoginReward::itemCount},
    };
    return list;
}
