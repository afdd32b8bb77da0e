/*
 * Provides one shared manager, created at the first call of instance(); both mission hooks call
 * notBuilt with their name and return false, whatever the mission.
 */
#include "game/world/WorldMenuOpenMgr.h"

#include "engine/util/NotBuilt.h"

WorldMenuOpenMgr* WorldMenuOpenMgr::instance() {
    static WorldMenuOpenMgr manager;
    return &manager;
}

bool WorldMenuOpenMgr::openMenuWhenStartMission(int32_t /*missionID*/) {
    notBuilt("WorldMenuOpenMgr::openMenuWhenStartMission");
    return false;
}

bool WorldMenuOpenMgr::openMenuWhenCompleteMission(int32_t /*missionID*/) {
    notBuilt("WorldMenuOpenMgr::openMenuWhenCompleteMission");
    return false;
}
