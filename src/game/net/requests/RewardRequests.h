#pragma once

#include <string>

/// The requests for the rewards for signing in and for staying online, and for gift codes.
class RewardRequests {
public:
    static void sendCheckIn();  ///< Today's reward.
    static void sendGetOnlienReward();
    static void sendExchangCode(const std::string& code);
};
