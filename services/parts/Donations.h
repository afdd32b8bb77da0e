#pragma once

#include <cstdint>

namespace services {

/// How often a player has donated today.
struct Donations {
    int32_t made = 0;
    int32_t rewarded = 0;  ///< How many donations the last reward has asked for.

    void fields(auto&& visit) {
        visit("donations", made);
        visit("rewardedDonations", rewarded);
    }
};

}  // namespace services
