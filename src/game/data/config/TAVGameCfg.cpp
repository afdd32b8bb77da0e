/*
 * Loads the game's adjustable numbers and computes prices and limits from them. init reads
 * game.cfg, splits it into names and values, and passes each value through a table to the
 * TAVGameCfg member of the same name. Members that the file doesn't mention keep the values they
 * had. Several formulas use these members, so their results can change once init has run.
 */
#include "game/data/config/TAVGameCfg.h"

#include <algorithm>
#include <iterator>

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVStringUtil.h"

namespace {

// The type of the member picks one of the two overloads, so a member of a third type needs an
// overload of its own before it can be listed.
void read(const std::string& value, int32_t& number) {
    number = QVStringUtil::intValue(value.c_str());
}

void read(const std::string& value, std::vector<int32_t>& list) {
    list = QVStringUtil::strToIntArray(value, ",");
}

// KEY(MAX_MONEY1) makes a pair of the text "MAX_MONEY1" and a function that sets that member. The
// lambda captures nothing, so it fits a plain function pointer. Renaming a member also renames its
// key in game.cfg.
#define KEY(name)                                                              \
    {                                                                          \
#name, [](const std::string& value) { read(value, TAVGameCfg::name); } \
    }

/// The values that game.cfg may set.
const std::map<std::string, void (*)(const std::string& value)> kKeys = {
    KEY(MAX_PLAYER_LEVEL),
    KEY(MIN_NAME_LENGTH),
    KEY(MAX_NAME_LENGTH),
    KEY(PLAYER_ID_START),
    KEY(MAX_PLAYER_SKILL_COUNT),
    KEY(DROP_SKILL_MONEY3),
    KEY(MAX_LEARN_ITEM_FORMULA),
    KEY(MAX_MONEY1),
    KEY(MAX_MONEY2),
    KEY(MAX_MONEY3),
    KEY(DEFAULT_LP),
    KEY(MAX_ENERGY),
    KEY(ENERGY_UPDATE_INTERVAL),
    KEY(COST_BUY_ENERGY_MONEY1),
    KEY(DEFAULT_BAG_GRID_COUNT),
    KEY(COST_BUY_BAG_MONEY1),
    KEY(DURABILITY_REDUCE_PERCENT_PK),
    KEY(DURABILITY_REDUCE_PERCENT_MONSTER),
    KEY(ITEM_GOOD_LUCK_CHARM),
    KEY(ITEM_SPEAKER),
    KEY(DEFAULT_PLAYER_PET_ID),
    KEY(MAX_PET_LEVEL),
    KEY(MAX_PET_QUALITY),
    KEY(DEFAULT_QUALITY_BASE_VALUE),
    KEY(QUALITY_BASE_VALUE_COUNT),
    KEY(BATTLE_PET_LEVEL_DIFF),
    KEY(SUCCESS_CATCH_COUNT),
    KEY(SUCCESS_CATCH_GRADE),
    KEY(DEFAULT_PET_SLOT_COUNT),
    KEY(MAX_PET_SLOT_COUNT),
    KEY(COST_BUY_PET_SLOT_MONEY1),
    KEY(MAX_COST_BUY_PET_SLOT),
    KEY(TEAM_MEMBER_SIZE),
    KEY(MAX_BUFF_SIZE),
    KEY(MAX_BATTLE_ROUND),
    KEY(DEFAULT_WORLD_BUFF),
    KEY(MAX_LADDER_CHALLENGE_COUNT),
    KEY(COST_RESET_CHALLENGE_TIME_MONEY2),
    KEY(FIRST_MISSION),
    KEY(LAST_MISSION),
    KEY(MAX_MISSION_SIZE),
    KEY(SHUNT_MAP),
    KEY(COST_JUMP_MAP_MONEY2),
    KEY(SECRET_PLACE_MAP_GX),
    KEY(SECRET_PLACE_MAP_GY),
    KEY(JUMP_DUNGEON_ENERGY),
    KEY(COST_BUY_DUNGEON_CHL_TIMES),
    KEY(MAX_DUNGEON_REWARD_COUNT),
    KEY(MAX_CHEST_REWARD_COUNT),
    KEY(CHEST_KEY_GOLD),
    KEY(CHEST_KEY_SILVER),
    KEY(CHEST_KEY_SPECIAL),
    KEY(SHOP_ID_HOT_ITEM),
    KEY(SHOP_ID_NORMAL_ITEM),
    KEY(SHOP_ID_PET),
    KEY(SHOP_ID_MONEY2),
    KEY(FIRST_PAY_REWARD),
    KEY(DEFAULT_DONATE_COUNT),
    KEY(DONATE_RATE),
    KEY(MAX_DONATE_REQ_MONEY1),
    KEY(DONATE_EXCHANGE_MONEY3),
    KEY(PRAYER_ITEM_LIST),
    KEY(COST_PRAYER_ONE_MONEY1),
    KEY(COST_PRAYER_TEN_MONEY1),
    KEY(MAX_TRADE_GOOD_COUNT),
    KEY(TRADE_GOOD_SELL_TAX),
    KEY(MAX_TRADE_TAX),
    KEY(MIN_TRADE_GOOD_PRICE1),
    KEY(MIN_TRADE_GOOD_PRICE3),
    KEY(MIN_TRADE_GOOD_MONEY3),
    KEY(TRADE_GOOD_EXPIRE_MINUTES),
    KEY(MAX_CHAT_CHAR_SIZE),
    KEY(MAX_SPEAKER_CHAR_SIZE),
    KEY(MAX_MAIL_COUNT),
    KEY(MAX_MAIL_CONTENT_CHAR_SIZE),
    KEY(MAX_MAIL_ATTACHMENT_MONEY1),
    KEY(MAX_MAIL_ATTACHMENT_MONEY3),
    KEY(MAIL_EXPIRE_DAYS),
    KEY(PERCENT_BASE),
};

#undef KEY

}  // namespace

bool TAVGameCfg::init() {
    QVResourceReader* reader = QVResourceReader::instance();
    size_t length = 0;
    const unsigned char* bytes = reader->read("game.cfg", length);
    KeyValues values;
    const bool isRead = loadFromData(bytes, static_cast<int>(length), values);
    // The bytes aren't used after this point: the values are copies of their own.
    reader->cleanup();
    for (const auto& [name, value] : values) {
        const auto key = kKeys.find(name);
        // Names that aren't in the table are skipped without an error.
        if (key != kKeys.end()) key->second(value);
    }
    // True means that the file had content, not that each line was understood.
    return isRead;
}

// ---- Formulas

int TAVGameCfg::getLp(int level) {
    constexpr int kLastSlowLevel = 39;  // from the next on, each level counts twice
    // Level 39 adds 39, level 40 adds 41, and level 50 adds 50 + 11 = 61.
    return DEFAULT_LP + level + std::max(0, level - kLastSlowLevel);
}

int TAVGameCfg::getBuyEnergyCost(int purchase) {
    // The division comes first and drops the remainder, so the price rises at every second
    // purchase: 0 and 1 are free, 2 and 3 cost one step. With a step of 20, purchase 5 costs 40.
    // The price stops at 250.
    return std::min(250, purchase / 2 * COST_BUY_ENERGY_MONEY1);
}

int TAVGameCfg::getBuyBagCost(int grids) {
    // Two for each grid beyond the default, but at least 60 and at most 250: 20 extra grids cost
    // 60, 50 cost 100, 200 cost 250.
    return std::clamp((grids - DEFAULT_BAG_GRID_COUNT) * 2, 60, 250);
}

// Neither argument counts; the limit is the same for every pet.
int TAVGameCfg::getPetMaxLevel(int /*rebornLevel*/, int /*quality*/) {
    return MAX_PET_LEVEL;
}

int TAVGameCfg::getPetMaxTalent(int quality) {
    return quality * 2400;
}

int TAVGameCfg::getQualityBaseValue(int quality, int index) {
    // Each quality has four values, and positions start at 1: quality 1 with index 1 is position
    // 1, quality 2 with index 3 is position 7. Position 0 gives the default.
    const int position = (quality - 1) * 4 + index;
    // The count can come from game.cfg, so the real size of the array limits it as well. The 1 is
    // added because positions start at 1.
    const int end = std::min(QUALITY_BASE_VALUE_COUNT + 1, static_cast<int>(std::size(QUALITY_BASE_VALUE)));
    return position > 0 && position < end ? QUALITY_BASE_VALUE[position] : DEFAULT_QUALITY_BASE_VALUE;
}

int TAVGameCfg::getBuyChlTimesCost(int purchase) {
    // Rounds up, unlike the energy price: purchase 0 is free, 1 and 2 cost one step, 3 and 4 cost
    // two.
    return (purchase + 1) / 2 * COST_BUY_DUNGEON_CHL_TIMES;
}

int TAVGameCfg::getDonateCost(int start, int count) {
    int cost = 0;
    // Prices each donation by its own number and adds them up. From 3, three donations cost 10 +
    // 20 + 20 = 50. A single one reaches its limit of 100 at number 20.
    for (int i = 0; i < count; ++i) cost += std::min(100, (start + i) / 2 * 10);
    return cost;
}

int TAVGameCfg::getDonateExchangeMoney3(int playerLevel) {
    // One entry for ten levels: level 25 reads entry 2. The list can come from game.cfg and be
    // short, so a level beyond its end gives 0.
    const int step = playerLevel / 10;
    const bool isKnown = step >= 0 && step < static_cast<int>(DONATE_EXCHANGE_MONEY3.size());
    return isKnown ? DONATE_EXCHANGE_MONEY3[static_cast<size_t>(step)] : 0;
}

int TAVGameCfg::getGPoints(int stone, int wood, int money1) {
    // Stone and wood are multiplied by their rate, but money is divided: MONEY1_GPOINTS is the
    // money for one point and must not be 0. At 100, a sum of 250 gives 2 points.
    return stone * STONE_GPOINTS + wood * WOOD_GPOINTS + money1 / MONEY1_GPOINTS;
}

// ---- game.cfg

bool TAVGameCfg::loadFromData(const uint8_t* bytes, int length, KeyValues& values) {
    // An empty file counts as not read, just like a missing one.
    if (!bytes || length < 1) return false;
    const std::string text(reinterpret_cast<const char*>(bytes), static_cast<size_t>(length));
    // When a name occurs twice, the later line wins.
    for (const std::string& line : QVStringUtil::splitString(text, '\n')) parseTextToKeyValue(line, values);
    return true;
}

void TAVGameCfg::parseTextToKeyValue(const std::string& line, KeyValues& values) {
    if (line.empty() || line.front() == '#') return;
    const size_t equals = line.find('=');
    // Lines such as "A=" or "=5" are dropped, so a member isn't overwritten with an empty value.
    const bool hasBoth = equals != std::string::npos && equals > 0 && equals + 1 < line.size();
    // Splits at the first "=" only, so "A=1=2" gives A the value "1=2". Spaces are kept: "A = 1"
    // has the name "A ", which init won't find.
    if (hasBoth) values[line.substr(0, equals)] = line.substr(equals + 1);
}
