#pragma once

#include <string>

/// Diamonds that come in: bought with money, or given by the game.
class TDCCVirtualCurrency {
public:
    /// A payment has been ordered: `price` in `currency` ("CNY") for this many diamonds.
    static void onChargeRequest(const std::string& orderId, const std::string& offerId, double price,
                                const std::string& currency, double diamonds, const std::string& paymentType);
    static void onReward(double diamonds, const std::string& reason);
};
