#pragma once

#include <cstdint>
#include <string>

/// Texts for kinds of bonus (TAVPowerType), to be filled with `engine::withNumbers`. Kinds without
/// a label give "".
class TAVPower {
public:
    static std::string getPowerLable(int32_t type);              ///< "物攻"
    static std::string getPowerValue(int32_t type);              ///< "%d" or "%d%"
    static std::string getPowerInfoNoImproveText(int32_t type);  ///< "物攻: +%d"
    static std::string getShopItemPowerInfoText(int32_t type);   ///< The same, for the shop.
    static std::string getPowerInfoText(int32_t type);           ///< "物攻: +%d(强化： + %d)"
};
