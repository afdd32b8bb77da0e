#pragma once

#include <cstdint>
#include <string>

class CPlayer;
class TAVMission;
class TAVMissionTarget;
class TAVPlayerMission;

/// Holds the definitions of all missions, and alone decides how far the own player is with each.
class TAVMissionManager {
public:
    static TAVMissionManager* instance();

    void init();  ///< Reads the missions from the game's files.

    void setActivePlayer(CPlayer* player);  ///< Whose missions these are.
    void clearActivePlayer();
    void updateAllMissionSchedule();

    // What the server says of the own player's missions
    void acceptMission(TAVPlayerMission* mission);
    void removeMission(int32_t id);
    void resetMission(int32_t id);
    void setNextMission(int32_t id);  ///< Of the main story.
    void addMissionTarget(int32_t id, int target, int32_t change);
    void setMissionTarget(int32_t id, int target, int32_t value);
    std::string getMissionTargetName(TAVMissionTarget* target, bool withMap);

    TAVMission* getMission(int32_t id);  ///< Null when no mission has this id.
    /// Whether this NPC has to do with it: he offers it, or the player has accepted it.
    bool isMissionVisible(int32_t id, int npcId);
    /// Whether the player is at one of these points with it; a mask, as NPCs have it. Without a mission it
    /// holds.
    bool checkCondition(int32_t missionId, int8_t flags);
    std::string getNPCName(int32_t npcId);  ///< "N_" and the id when nobody has it.
    int32_t getPlayerMissionStatus(
        int32_t id);  ///< 4: accepted and still open. -1: no player or no such mission.
};
