#include "game/world/FindPathMgr.h"

#include "engine/util/NotBuilt.h"

FindPathMgr* FindPathMgr::instance() {
    static FindPathMgr manager;
    return &manager;
}

bool FindPathMgr::jumpMapFindPath() {
    notBuilt("FindPathMgr::jumpMapFindPath");
    return false;
}

void FindPathMgr::startFindPath() {
    notBuilt("FindPathMgr::startFindPath");
}

void FindPathMgr::endFindPath() {
    notBuilt("FindPathMgr::endFindPath");
}

std::vector<int32_t> FindPathMgr::getMapRoute() {
    notBuilt("FindPathMgr::getMapRoute");
    return {};
}

void FindPathMgr::setMapRoute(const std::vector<int32_t>& /*maps*/) {
    notBuilt("FindPathMgr::setMapRoute");
}
