#pragma once

#include <cstdint>
#include <string>

/// Opens the menus of the main screen (OpenMenuID) one by one, as the player goes through the main story.
class WorldMenuOpenMgr {
public:
    static WorldMenuOpenMgr* instance();

    bool canOpen(int menu);  ///< Whether the own player has come that far.

    // Lets the player see which menu a mission opens. False when it opens none
    bool openMenuWhenStartMission(int32_t missionID);
    bool openMenuWhenCompleteMission(int32_t missionID);

    int getOpenMenuIDByStartMissionID(int32_t missionID);  ///< -1 for most, like the next.
    int getOpenMenuIDByCompleteMissionID(int32_t missionID);
    std::string getOpenMenuTextByMissionID(int32_t missionID);
    /// The sliding menu opens first, so that one sees the new button.
    bool isShowOpenAni(int32_t missionID);

private:
    bool showOpening(int32_t missionID, int menu);
};
