#pragma once

#include <string>

/// The requests for what players get for being there, and for gift codes.
class RewardRequests {
public:
    static void sendCheckIn();  ///< Today's reward.
    static void sendGetOnlienReward();
    static void sendExchangCode(const std::string& code);
};
