/*
 * Records orders and gifts of diamonds as texts in the shared list.
 */
#include "platform/analytics/TDCCVirtualCurrency.h"

#include "platform/analytics/AnalyticsCalls.h"

void TDCCVirtualCurrency::onChargeRequest(const std::string& orderId, const std::string& offerId,
                                          double price, const std::string& currency, double diamonds,
                                          const std::string& paymentType) {
    // Numbers are written with up to 15 digits and no trailing zeros: 6.0 becomes "6" and 0.1
    // stays "0.1".
    engine::recordAnalyticsCall("TDCCVirtualCurrency::onChargeRequest", orderId, offerId, price, currency,
                                diamonds, paymentType);
}

void TDCCVirtualCurrency::onReward(double diamonds, const std::string& reason) {
    engine::recordAnalyticsCall("TDCCVirtualCurrency::onReward", diamonds, reason);
}
