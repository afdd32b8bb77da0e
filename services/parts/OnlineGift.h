#pragma once

#include <cstdint>

namespace services {

/// The gift for staying in the game that a player waits for. They come one after the other, anew each day.
struct OnlineGift {
    int32_t id = 0;    ///< Its row in the table, which ends before it when all are taken.
    int64_t wait = 0;  ///< How many ms in the game it still takes.

    void fields(auto&& visit) {
        visit("id", id);
        visit("wait", wait);
    }
};

}  // namespace services
