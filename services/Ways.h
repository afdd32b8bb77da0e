#pragma once

#include <cstdint>
#include <map>
#include <set>
#include <vector>

#include "tools/pack/Map.h"
#include "tools/pack/Npcs.h"

namespace services {

/// How players get from map to map on foot: NPCs take them there.
class Ways {
public:
    Ways(const pack::Npcs& npcs, const std::map<int32_t, pack::Map>& maps);

    bool lead(int32_t from, int32_t to) const;  ///< Directly, without a map between them.

    /// The maps of the shortest way, with the first and the last one. Empty when no way leads there.
    std::vector<int32_t> route(int32_t from, int32_t to) const;

private:
    std::map<int32_t, std::set<int32_t>> m_next;  // by map
};

}  // namespace services
