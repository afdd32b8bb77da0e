#pragma once

#include <cstdint>
#include <map>
#include <set>

namespace services {

/// A run through a dungeon. Those who have gone in together share it, also when they part in there.
struct Expedition {
    int32_t id = 0;
    int32_t dungeon = 0;
    int32_t levelsDone = 0;
    std::map<int32_t, std::set<int32_t>> beaten = {};  ///< By map: guards, by their place among its NPCs.
};

}  // namespace services
