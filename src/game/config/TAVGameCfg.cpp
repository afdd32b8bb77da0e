/*
 * Computes prices, limits and points from the game's constants, mostly in whole numbers, so the
 * order of dividing and multiplying matters. Separately, it splits the text of game.cfg into keys
 * and values for the caller's map.
 */
#include "game/config/TAVGameCfg.h"

#include <algorithm>
#include <iterator>

#include "engine/util/QVStringUtil.h"

// ---- Formulas

int TAVGameCfg::getLp(int level) {
    constexpr int kLastSlowLevel = 39;  // from the next on, each level counts twice
    // Level 39 adds 39 to the default, level 40 adds 41 and level 41 adds 43.
    return DEFAULT_LP + level + std::max(0, level - kLastSlowLevel);
}

int TAVGameCfg::getBuyEnergyCost(int boughtToday) {
    // Halving comes first and drops the remainder: 0 and 1 cost nothing, 2 and 3 cost one unit
    // each.
    return std::min(250, boughtToday / 2 * COST_BUY_ENERGY_MONEY1);
}

int TAVGameCfg::getBuyBagCost(int grids) {
    // 30 grids above the default cost 60, the minimum; from 125 on the price stays at 250.
    return std::clamp((grids - DEFAULT_BAG_GRID_COUNT) * 2, 60, 250);
}

int TAVGameCfg::getPetMaxLevel(int /*rebornLevel*/, int /*quality*/) {
    return MAX_PET_LEVEL;
}

int TAVGameCfg::getPetMaxTalent(int quality) {
    return quality * 2400;
}

int TAVGameCfg::getQualityBaseValue(int quality, int index) {
    // Each quality takes four places: quality 2 with index 1 is place 5. Place 0 and places beyond
    // the end give the default value.
    const int position = (quality - 1) * 4 + index;
    const int end = std::min(QUALITY_BASE_VALUE_COUNT + 1, static_cast<int>(std::size(QUALITY_BASE_VALUE)));
    return position > 0 && position < end ? QUALITY_BASE_VALUE[position] : DEFAULT_QUALITY_BASE_VALUE;
}

int TAVGameCfg::getBuyChlTimesCost(int bought) {
    // Rounds up: 1 and 2 cost one unit, 3 costs two.
    return (bought + 1) / 2 * COST_BUY_DUNGEON_CHL_TIMES;
}

int TAVGameCfg::getDonateCost(int start, int count) {
    int cost = 0;
    // Each donation has its own price: start 3 and count 2 give 10 + 20 = 30. From number 20 on,
    // each costs 100.
    for (int i = 0; i < count; ++i) cost += std::min(100, (start + i) / 2 * 10);
    return cost;
}

int TAVGameCfg::getDonateExchangeMoney3(int count) {
    const int step = count / 10;
    const bool isKnown = step >= 0 && step < static_cast<int>(DONATE_EXCHANGE_MONEY3.size());
    return isKnown ? DONATE_EXCHANGE_MONEY3[static_cast<size_t>(step)] : 0;
}

int TAVGameCfg::getGPoints(int stone, int wood, int money1) {
    return stone * STONE_GPOINTS + wood * WOOD_GPOINTS + money1 / MONEY1_GPOINTS;
}

// ---- game.cfg

bool TAVGameCfg::loadFromData(const uint8_t* bytes, int length, KeyValues& values) {
    if (!bytes || length < 1) return false;
    const std::string text(reinterpret_cast<const char*>(bytes), static_cast<size_t>(length));
    for (const std::string& line : QVStringUtil::splitString(text, '\n')) parseTextToKeyValue(line, values);
    return true;
}

void TAVGameCfg::parseTextToKeyValue(const std::string& line, KeyValues& values) {
    if (line.empty() || line.front() == '#') return;
    const size_t equals = line.find('=');
    // Only the first "=" separates, so "a=b=c" gives key "a" and value "b=c". Lines without a key
    // or a value are skipped.
    const bool hasBoth = equals != std::string::npos && equals > 0 && equals + 1 < line.size();
    if (hasBoth) values[line.substr(0, equals)] = line.substr(equals + 1);
}
