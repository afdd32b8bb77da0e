#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

/// The rules of the game in numbers: limits, prices, ids, and the formulas made of them.
///
/// "game.cfg" comes with the resources and overrides those that are not `constexpr`, one line for each:
///
///     # a comment
///     MAX_ENERGY=80
///     PRAYER_ITEM_LIST=64850101,64850105
///
/// Money 1 are diamonds, which players buy; money 2 and money 3 are earned in the game.
class TAVGameCfg {
public:
    /// Reads game.cfg. Call it when the resources are up to date, and before a login. Without that file it
    /// returns false, and all values stay as they are.
    static bool init();

    // Player
    static inline int32_t MAX_PLAYER_LEVEL = 70;
    static inline int32_t MIN_NAME_LENGTH = 2;  ///< Characters.
    static inline int32_t MAX_NAME_LENGTH = 7;
    static inline int32_t PLAYER_ID_START = 10000;
    static inline int32_t MAX_PLAYER_SKILL_COUNT = 20;
    static inline int32_t DROP_SKILL_MONEY3 = 10000;
    static inline int32_t MAX_LEARN_ITEM_FORMULA = 100;
    static inline int32_t MAX_MONEY1 = 1000000;
    static inline int32_t MAX_MONEY2 = 1000000;
    static inline int32_t MAX_MONEY3 = 1000000000;
    static inline int32_t DEFAULT_LP = 25;
    static int getLp(int level);  ///< Leadership points: they limit the strength of the player's pets.

    // Energy
    static inline int32_t MAX_ENERGY = 80;
    static inline int32_t ENERGY_UPDATE_INTERVAL = 3000000;  ///< Milliseconds for a point to come back.
    static inline int32_t COST_BUY_ENERGY_MONEY1 = 50;
    static int getBuyEnergyCost(int purchase);  ///< The day's first purchase is 1.

    // Bag and equipment
    static inline int32_t DEFAULT_BAG_GRID_COUNT = 48;
    static inline int32_t COST_BUY_BAG_MONEY1 = 50;
    static int getBuyBagCost(int grids);  ///< For enlarging the bag to `grids` slots.
    static inline int32_t DURABILITY_REDUCE_PERCENT_PK = 5;
    static inline int32_t DURABILITY_REDUCE_PERCENT_MONSTER = 10;
    static constexpr float IMPROVE_RATIO1 = 0.8f;
    static constexpr float IMPROVE_RATIO2 = 2.0f;
    static constexpr float IMPROVE_RATIO3 = 200.0f;
    static constexpr float REPAIR_RATIO = 1.0f / 6;
    static constexpr float DECOMPOSE_RATIO = 20.0f;
    static constexpr float BAG_EXTEND_RATE = 200.0f;

    // Items with a special use
    static inline int32_t ITEM_GOOD_LUCK_CHARM = 60000001;
    static inline int32_t ITEM_SPEAKER = 60000002;
    static constexpr int32_t ITEM_RENAME_PLAYER = 60000003;
    static constexpr int32_t ITEM_RENAME_PET = 60000004;
    static constexpr int32_t ITEM_RENAME_GUILD = 60000005;

    // Pets
    static inline int32_t DEFAULT_PLAYER_PET_ID = 40210001;
    static inline int32_t MAX_PET_LEVEL = 120;
    static int getPetMaxLevel(int rebornLevel, int quality);
    static inline int32_t MAX_PET_QUALITY = 5;
    static int getPetMaxTalent(int quality);
    static inline int32_t DEFAULT_QUALITY_BASE_VALUE = 70;
    static inline int32_t QUALITY_BASE_VALUE_COUNT = 20;
    static constexpr int32_t QUALITY_BASE_VALUE[] = {30, 30, 30, 30, 40, 40, 40, 40, 50, 52,
                                                     54, 56, 60, 62, 64, 66, 70, 72, 74, 76};
    /// The table has four values for each quality, from quality 1 on. The default value replaces the very
    /// first one, and those outside the table.
    static int getQualityBaseValue(int quality, int index);
    static inline int32_t BATTLE_PET_LEVEL_DIFF = 2;
    static inline int32_t SUCCESS_CATCH_COUNT = 3;
    static inline int32_t SUCCESS_CATCH_GRADE = 2;
    static constexpr int32_t SUCCESS_PET_GROUP[] = {95, 96, 97};
    static constexpr int32_t PET_RECOVER_HPMP_LIST[] = {50013};
    static constexpr int32_t PET_FRUIT_LIST[] = {50006, 50007, 50008, 50009};
    static inline int32_t DEFAULT_PET_SLOT_COUNT = 10;
    static inline int32_t MAX_PET_SLOT_COUNT = 200;
    static inline int32_t COST_BUY_PET_SLOT_MONEY1 = 50;
    static inline int32_t MAX_COST_BUY_PET_SLOT = 250;
    static constexpr float PET_EXTEND_RATIO = 1.0f;
    static constexpr int8_t MAX_MOUNT_COUNT = 20;

    // Battle
    static inline int32_t TEAM_MEMBER_SIZE = 5;
    static inline int32_t MAX_BUFF_SIZE = 7;      ///< Also the number of buffs in a fighter's record.
    static inline int32_t MAX_BATTLE_ROUND = 40;  ///< Also the number of rounds in a fighter's record.
    static inline int32_t DEFAULT_WORLD_BUFF = 1;
    static inline int32_t MAX_LADDER_CHALLENGE_COUNT = 25;
    static inline int32_t COST_RESET_CHALLENGE_TIME_MONEY2 = 10;

    // World, missions, dungeons
    static inline int32_t FIRST_MISSION = 649;
    static inline int32_t LAST_MISSION = 601;  ///< Marks the end of the main story.
    static inline int32_t MAX_MISSION_SIZE = 20;
    static inline std::vector<int32_t> SHUNT_MAP = {1, 2, 3, 4, 5, 10001, 10101, 10204, 10214, 10306};
    static inline int32_t COST_JUMP_MAP_MONEY2 = 5;
    static inline int32_t SECRET_PLACE_MAP_GX = 25;
    static inline int32_t SECRET_PLACE_MAP_GY = 25;
    static inline int32_t JUMP_DUNGEON_ENERGY = 6;
    static inline int32_t COST_BUY_DUNGEON_CHL_TIMES = 50;
    static int getBuyChlTimesCost(int purchase);  ///< For one more try; the day's first purchase is 1.
    static inline int32_t MAX_DUNGEON_REWARD_COUNT = 3;
    static constexpr int32_t DEFAULT_DUNGEON_REWARD = 50581;
    static inline int32_t MAX_CHEST_REWARD_COUNT = 5;
    static constexpr int32_t DEFAULT_CHEST_REWARD = 50002;
    static inline int32_t CHEST_KEY_GOLD = 1;
    static inline int32_t CHEST_KEY_SILVER = 2;
    static inline int32_t CHEST_KEY_SPECIAL = 1;

    // Shops, by the ids that NPCs use. The last two open a window that isn't a shop
    static inline int32_t SHOP_ID_HOT_ITEM = 1;
    static inline int32_t SHOP_ID_NORMAL_ITEM = 2;
    static inline int32_t SHOP_ID_PET = 3;
    static inline int32_t SHOP_ID_MONEY2 = 4;
    static constexpr int32_t GUILD_SHOP_MONEY1 = 100;
    static constexpr int32_t GUILD_SHOP_POINTS = 200;
    static constexpr int32_t GUILD_BATTLEVIEW = 99;
    static constexpr int32_t WORLD_BOSSVIEW = 1010;
    static inline std::vector<int32_t> FIRST_PAY_REWARD = {0, 0, 0};  ///< Items for the first purchase ever.

    // Blessing: donations and prayers
    static inline int32_t DEFAULT_DONATE_COUNT = 20;
    static inline int32_t DONATE_RATE = 100;
    static inline int32_t MAX_DONATE_REQ_MONEY1 = 50;
    static int getDonateCost(int start, int count);  ///< Of `count` donations after `start` earlier ones.
    static inline std::vector<int32_t> DONATE_EXCHANGE_MONEY3 = {129375, 160313, 191250, 222188, 253125,
                                                                 284063, 315000, 345938, 376875, 407813};
    static int getDonateExchangeMoney3(int playerLevel);  ///< Coins for each donation.
    static inline std::vector<int32_t> PRAYER_ITEM_LIST = {64850101, 64850105, 64740003,
                                                           64640201, 66040103, 62111402};
    static inline int32_t COST_PRAYER_ONE_MONEY1 = 250;
    static inline int32_t COST_PRAYER_TEN_MONEY1 = 2250;

    // Trade house
    static inline int32_t MAX_TRADE_GOOD_COUNT = 20;
    static inline int32_t TRADE_GOOD_SELL_TAX = 10;  ///< Percent of the price.
    static inline int32_t MAX_TRADE_TAX = 50000;
    static inline int32_t MIN_TRADE_GOOD_PRICE1 = 10;
    static inline int32_t MIN_TRADE_GOOD_PRICE3 = 3000;
    static inline int32_t MIN_TRADE_GOOD_MONEY3 = 25000;
    static inline int32_t TRADE_GOOD_EXPIRE_MINUTES = 1;
    static constexpr int32_t TRADE_GOOD_EXPIRE_DAYS = 1;
    static constexpr int32_t TRADE_GOOD_EXPIRE_MILLS = 1;

    // Chat and mail; sizes in characters
    static inline int32_t MAX_CHAT_CHAR_SIZE = 100;
    static inline int32_t MAX_SPEAKER_CHAR_SIZE = 20;
    static constexpr int32_t MAX_CHAT_MSG = 100;
    static inline int32_t MAX_MAIL_COUNT = 200;
    static inline int32_t MAX_MAIL_CONTENT_CHAR_SIZE = 140;
    static inline int32_t MAX_MAIL_ATTACHMENT_MONEY1 = 10000;
    static inline int32_t MAX_MAIL_ATTACHMENT_MONEY3 = 100000;
    static inline int32_t MAIL_EXPIRE_DAYS = 1;

    // Guild
    static constexpr int32_t STONE_GPOINTS = 1;
    static constexpr int32_t WOOD_GPOINTS = 2;
    static constexpr int32_t MONEY1_GPOINTS = 10;            ///< Diamonds for one point.
    static int getGPoints(int stone, int wood, int money1);  ///< What a donation to the guild is worth.
    /// A map id that stands for the way out of a guild map.
    static constexpr int32_t JUMP_OUT_GUILD_MAP = 21000;
    static constexpr int32_t GUILD_SALARY = 10;
    static constexpr int32_t GUILD_SHOP_TAX = 50;

    static inline int32_t PERCENT_BASE = 10000;  ///< This rate is 100 %.

    static inline bool NOTINCE_IS_SHOWING = false;  ///< The announcement is open; set by its view.

    // How game.cfg is read
    using KeyValues = std::map<std::string, std::string>;
    static bool loadFromData(const uint8_t* bytes, int length, KeyValues& values);  ///< False without bytes.
    static void parseTextToKeyValue(const std::string& line, KeyValues& values);
};
