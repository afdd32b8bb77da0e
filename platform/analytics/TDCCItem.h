#pragma once

#include <string>

/// Items bought with diamonds, and items used.
class TDCCItem {
public:
    static void onPurchase(const std::string& item, int count, double price);
    static void onUse(const std::string& item, int count);
};
