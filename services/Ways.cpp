/*
 * Builds a directed graph of maps from the NPCs placed on them and searches it breadth first. The
 * constructor fills the graph; lead and route only read it.
 */
#include "services/Ways.h"

#include <algorithm>

namespace services {

Ways::Ways(const pack::Npcs& npcs, const std::map<int32_t, pack::Map>& maps) {
    for (const auto& [id, map] : maps) {
        // Enters maps without departures too, so that route can look them up.
        m_next[id];
        for (const pack::Map::PlacedNpc& npc : map.npcs)
            for (const pack::Arrival& arrival : npcs.outcomes.arrivals)
                if (arrival.npc == npc.id) m_next[id].insert(arrival.map);
    }
}

bool Ways::lead(int32_t from, int32_t to) const {
    const auto next = m_next.find(from);
    return next != m_next.end() && next->second.contains(to);
}

std::vector<int32_t> Ways::route(int32_t from, int32_t to) const {
    if (!m_next.contains(from)) return {};
    std::vector<std::vector<int32_t>> routes = {{from}};  // the short ones first
    std::set<int32_t> known = {from};
    for (size_t i = 0; i < routes.size(); i++) {
        // A copy, because push_back below may move the elements of routes.
        const std::vector<int32_t> route = routes[i];
        if (route.back() == to) return route;
        for (const int32_t next : m_next.at(route.back())) {
            // Marking a map when it is queued stops loops and keeps its shortest route.
            if (!known.insert(next).second) continue;
            routes.push_back(route);
            routes.back().push_back(next);
        }
    }
    return {};
}

}  // namespace services
