#pragma once

#include <cstdint>

/// The requests for prayers, donations and the blessings that can be bought.
class BlessingRequests {
public:
    static void sendPrayerOne();
    static void sendPrayerTen();
    static void sendDonate(int32_t times);
    static void sendDonateGetReward();
    static void sendBrowseWorldBuff(int32_t buffID);
    static void sendBuyWorldBuff(int32_t buffID, int32_t count);
};
