#pragma once

#include <cstdint>

/// The requests for events, and for the day's targets.
class ScheduleRequests {
public:
    static void sendBrowseActivity();
    static void sendBrowseDailyTarget();
    static void sendGetDailyTargetReward(int32_t targetID);
};
