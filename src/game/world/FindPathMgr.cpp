#include "game/world/FindPathMgr.h"

#include "engine/util/NotBuilt.h"

FindPathMgr* FindPathMgr::instance() {
    static auto* instance = new FindPathMgr;
    return instance;
}

FindPathMgr::FindPathMgr() = default;

FindPathMgr::~FindPathMgr() = default;

void FindPathMgr::startFindPath(int32_t /*mapID*/, const std::vector<int32_t>& /*npcIDs*/) {
    notBuilt("FindPathMgr::startFindPath");
}

void FindPathMgr::startFindPath(int32_t /*mapID*/, int /*gx*/, int /*gy*/) {
    notBuilt("FindPathMgr::startFindPath");
}

void FindPathMgr::startFindPath() {
    notBuilt("FindPathMgr::startFindPath");
}

bool FindPathMgr::jumpMapFindPath() {
    notBuilt("FindPathMgr::jumpMapFindPath");
    return false;
}

void FindPathMgr::endFindPath() {
    notBuilt("FindPathMgr::endFindPath");
}

void FindPathMgr::resetFindPathData() {
    notBuilt("FindPathMgr::resetFindPathData");
}

bool FindPathMgr::isEndMap() {
    notBuilt("FindPathMgr::isEndMap");
    return false;
}

bool FindPathMgr::isSameTarget(int32_t /*mapID*/, const std::vector<int32_t>& /*npcIDs*/) const {
    notBuilt("FindPathMgr::isSameTarget");
    return false;
}

bool FindPathMgr::isSameTarget(int32_t /*mapID*/, int /*gx*/, int /*gy*/) const {
    notBuilt("FindPathMgr::isSameTarget");
    return false;
}

CNPC* FindPathMgr::getTargetNPC() const {
    notBuilt("FindPathMgr::getTargetNPC");
    return nullptr;
}

void FindPathMgr::localFindPath() {
    notBuilt("FindPathMgr::localFindPath");
}

CNPC* FindPathMgr::searchMinDistanceNPC(const std::vector<CNPC*>& /*list*/) const {
    notBuilt("FindPathMgr::searchMinDistanceNPC");
    return nullptr;
}

void FindPathMgr::moveToNPC(CNPC* /*npc*/) {
    notBuilt("FindPathMgr::moveToNPC");
}

void FindPathMgr::moveToPosition(int /*gx*/, int /*gy*/) {
    notBuilt("FindPathMgr::moveToPosition");
}
