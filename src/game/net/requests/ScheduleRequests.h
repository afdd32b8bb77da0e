#pragma once

#include <cstdint>

/// The requests for what is on today.
class ScheduleRequests {
public:
    static void sendBrowseActivity();
    static void sendBrowseDailyTarget();
    static void sendGetDailyTargetReward(int32_t targetID);
};
