#pragma once

#include <cstdint>
#include <vector>

/// Leads the own player across maps.
class FindPathMgr {
public:
    static FindPathMgr* instance();

    bool jumpMapFindPath();  ///< Goes on after a change of the map; false at the end of the way.
    void startFindPath();
    void endFindPath();
    std::vector<int32_t> getMapRoute();  ///< The maps on the way.
    void setMapRoute(const std::vector<int32_t>& maps);
};
