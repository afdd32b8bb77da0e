#pragma once

#include <cstdint>
#include <map>
#include <set>

namespace services {

/// A run through a dungeon. Players who have entered together share it, even when their team ends in there.
struct Expedition {
    int32_t id = 0;
    int32_t dungeon = 0;
    int32_t levelsDone = 0;
    std::map<int32_t, std::set<int32_t>> beaten = {};  ///< Guards: by map, their places among its NPCs.
};

}  // namespace services
