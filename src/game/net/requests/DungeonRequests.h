#pragma once

#include <cstdint>

/// The requests for dungeons. The way in and out is in TravelRequests.
class DungeonRequests {
public:
    static void sendGetDungeonRewrad(int32_t dungeonID);
    static void sendBuyChallengeCount(int32_t dungeonID);
    static void sendBuyDungeonEnergy();
    static void sendSweepDungeon(int32_t dungeonID);
};
