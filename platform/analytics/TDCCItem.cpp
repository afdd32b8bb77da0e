/*
 * Records purchases and uses as texts: item_5, 2 and 1.5 become "TDCCItem::onPurchase(item_5, 2,
 * 1.5)".
 */
#include "platform/analytics/TDCCItem.h"

#include "platform/analytics/AnalyticsCalls.h"

void TDCCItem::onPurchase(const std::string& item, int count, double price) {
    engine::recordAnalyticsCall("TDCCItem::onPurchase", item, count, price);
}

void TDCCItem::onUse(const std::string& item, int count) {
    engine::recordAnalyticsCall("TDCCItem::onUse", item, count);
}
