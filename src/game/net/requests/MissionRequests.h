#pragma once

#include <cstdint>

/// The requests for missions.
class MissionRequests {
public:
    static void sendMission(int16_t op, int32_t missionID);  ///< A TAVMsgMission::Op.
};
