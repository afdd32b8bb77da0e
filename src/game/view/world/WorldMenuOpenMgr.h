#pragma once

#include <cstdint>
#include <string>

/// Opens the menus of the main screen (OpenMenuID) one by one, as the player goes through the main story.
class WorldMenuOpenMgr {
public:
    static WorldMenuOpenMgr* instance();

    bool canOpen(int menu);  ///< True when the own player's missions have opened this menu.

    // These show the player which menu a mission opens. False when it opens none
    bool openMenuWhenStartMission(int32_t missionID);
    bool openMenuWhenCompleteMission(int32_t missionID);

    /// -1 when the mission opens no menu, as in the next function.
    int getOpenMenuIDByStartMissionID(int32_t missionID);
    int getOpenMenuIDByCompleteMissionID(int32_t missionID);
    std::string getOpenMenuTextByMissionID(int32_t missionID);
    /// True when the sliding menu opens first, so that the player sees the new button.
    bool isShowOpenAni(int32_t missionID);

private:
    bool showOpening(int32_t missionID, int menu);
};
