#pragma once

#include <cstdint>
#include <vector>

/// The missions that the player has accepted and could accept now, as the schedule window lists them.
class TAVMissionSchedule {
public:
    static TAVMissionSchedule* instance();

    void setLastAcceptMission(int32_t id);
    /// Adds the ids of the missions of one type: first the accepted ones, then the others.
    void getMissionIDList(int8_t type, std::vector<int32_t>& ids);
};
