/*
 * Builds the text templates that describe a bonus type, from a label and a number placeholder. The
 * longer texts are put together from the shorter ones, and hasText() decides for all of them which
 * types have any text.
 */
#include "game/data/item/TAVPower.h"

#include "game/data/item/TAVPowerType.h"

namespace {

/// Each label is for two types: an amount, and the share that follows it.
constexpr const char* labels[] = {"物攻", "魔攻", "物防", "魔防", "生命",
                                  "暴击", "闪避", "命中", "韧性", "速度"};

bool hasText(int32_t type) {
    return type >= TAVPowerType::AtkMelee && type <= TAVPowerType::SpeedPercent &&
           type != TAVPowerType::ResiliencePercent;
}

}  // namespace

std::string TAVPower::getPowerLable(int32_t type) {
    // Types 1 and 2 both give index 0, and 19 and 20 give index 9.
    return hasText(type) ? labels[(type - 1) / 2] : "";
}

std::string TAVPower::getPowerValue(int32_t type) {
    if (!hasText(type)) return "";
    return type % 2 == 0 ? "%d%" : "%d";
}

std::string TAVPower::getPowerInfoNoImproveText(int32_t type) {
    return hasText(type) ? getPowerLable(type) + ": +" + getPowerValue(type) : "";
}

std::string TAVPower::getShopItemPowerInfoText(int32_t type) {
    return getPowerInfoNoImproveText(type);
}

std::string TAVPower::getPowerInfoText(int32_t type) {
    // This template holds two placeholders, so it needs two numbers: the bonus, then its
    // improvement.
    return hasText(type) ? getPowerInfoNoImproveText(type) + "(强化： + " + getPowerValue(type) + ")" : "";
}
