#pragma once

#include <cstdint>

/// The requests for what costs real money.
class RechargeRequests {
public:
    static void sendBrowePayInfo();  ///< The offers.
    static void sendPayOrder(int32_t payID);
};
