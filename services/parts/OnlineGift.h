#pragma once

#include <cstdint>

namespace services {

/// The next gift that a player gets for staying in the game. Each day begins with the first one again.
struct OnlineGift {
    int32_t id = 0;    ///< Its row in tbl_online_reward. There is no such row when all gifts are taken.
    int64_t wait = 0;  ///< How many ms the player still has to stay in the game for it.

    void fields(auto&& visit) {
        visit("id", id);
        visit("wait", wait);
    }
};

}  // namespace services
