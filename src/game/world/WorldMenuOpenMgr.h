#pragma once

#include <cstdint>

/// Unlocks the menus, one mission after the other.
class WorldMenuOpenMgr {
public:
    static WorldMenuOpenMgr* instance();

    bool openMenuWhenStartMission(int32_t missionID);  ///< True when the mission has unlocked one.
    bool openMenuWhenCompleteMission(int32_t missionID);
};
