#pragma once

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

namespace services {

/// Gifts that a player can have only once, and has taken.
struct GiftsTaken {
    std::vector<int32_t> signIns = {};  ///< The days on which it has signed in, as 20261225.
    std::vector<std::string> usedCodes = {};

    bool hasSignedIn(int32_t day) const { return std::ranges::find(signIns, day) != signIns.end(); }
    /// The days in the same month as `day`.
    std::vector<int32_t> signInsAround(int32_t day) const {
        std::vector<int32_t> days = signIns;
        std::erase_if(days, [day](int32_t each) { return each / 100 != day / 100; });
        return days;
    }

    void fields(auto&& visit) {
        visit("signIns", signIns);
        visit("usedCodes", usedCodes);
    }
};

}  // namespace services
