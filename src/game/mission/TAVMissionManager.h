#pragma once

#include <cstdint>
#include <string>

class TAVMission;

/// Holds the definitions of all missions, and alone decides how far the own player is with each.
class TAVMissionManager {
public:
    static TAVMissionManager* instance();

    void init();  ///< Reads the missions from the game's files.

    TAVMission* getMission(int32_t id);     ///< Null when no mission has this id.
    std::string getNPCName(int32_t npcId);  ///< "N_" and the id when nobody has it.
    int32_t getPlayerMissionStatus(
        int32_t id);  ///< 4: accepted and still open. -1: no player or no such mission.
};
