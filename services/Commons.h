#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "services/Ladder.h"
#include "services/TradeHouse.h"

namespace services {

struct GuildBuilding {
    int32_t id = 0;     ///< As in tbl_gbuilding_model. 1 is the main hall.
    int32_t level = 1;  ///< Rises as soon as the work on the next level begins.
    int64_t done = 0;   ///< When that work ends, in ms since 1970.

    void fields(auto&& visit) {
        visit("id", id);
        visit("level", level);
        visit("done", done);
    }
};

/// Its members aren't listed here: each player has the id of his guild in `Player::guild`.
struct Guild {
    int32_t id = 0;
    std::string name = {};
    std::string notice = {};
    int32_t stone = 0;
    int32_t wood = 0;
    int32_t diamonds = 0;
    int32_t liveness = 0;  ///< Grows with every donation.
    std::vector<GuildBuilding> buildings = {{1}, {2}, {3}, {4}, {5}};
    std::vector<int32_t> applicants = {};

    void fields(auto&& visit) {
        visit("id", id);
        visit("name", name);
        visit("notice", notice);
        visit("stone", stone);
        visit("wood", wood);
        visit("diamonds", diamonds);
        visit("liveness", liveness);
        visit("buildings", buildings);
        visit("applicants", applicants);
    }
};

/// The last war for a territory, and who holds it since.
struct War {
    int32_t territory = 0;
    int32_t holder = 0;  ///< A guild; 0: nobody.
    int32_t defender = 0;
    std::string defenderName = {};
    int32_t attacker = 0;
    std::string attackerName = {};
    int32_t defenderPoints = 0;
    int32_t attackerPoints = 0;
    std::vector<int32_t> beaten = {};      ///< Guards, by their numbers as NPCs.
    std::vector<int32_t> latecomers = {};  ///< Players who have joined one of the guilds since it began.
    bool isOn = false;
    int64_t end = 0;  ///< In ms since 1970, if nobody wins before.

    void fields(auto&& visit) {
        visit("territory", territory);
        visit("holder", holder);
        visit("defender", defender);
        visit("defenderName", defenderName);
        visit("attacker", attacker);
        visit("attackerName", attackerName);
        visit("defenderPoints", defenderPoints);
        visit("attackerPoints", attackerPoints);
        visit("beaten", beaten);
        visit("latecomers", latecomers);
        visit("isOn", isOn);
        visit("end", end);
    }
};

/// What players have bought of an item of which the shop sells only so many pieces a day.
struct Sale {
    int32_t day = 0;  ///< As a number, such as 20261225.
    int32_t shop = 0;
    int32_t item = 0;
    int32_t count = 0;

    void fields(auto&& visit) {
        visit("day", day);
        visit("shop", shop);
        visit("item", item);
        visit("count", count);
    }
};

/// Diamonds that a player has paid for.
struct Order {
    int32_t number = 0;
    int32_t player = 0;
    int32_t package = 0;
    int32_t price = 0;  ///< In yuan.

    void fields(auto&& visit) {
        visit("number", number);
        visit("player", player);
        visit("package", package);
        visit("price", price);
    }
};

/// The saved state that belongs to no player alone. It is kept in the file of the players.
struct Commons {
    int32_t lastPlayer = 0;  ///< The highest id so far. None is used again: clients remember them for good.
    std::vector<Guild> guilds;
    int32_t lastGuild = 0;  ///< The highest id so far. None is used again.
    std::vector<War> wars;
    Ladder ladder;
    std::vector<Sale> sales;
    TradeHouse tradeHouse;
    std::vector<Order> orders;

    void fields(auto&& visit) {
        visit("lastPlayer", lastPlayer);
        visit("guilds", guilds);
        visit("lastGuild", lastGuild);
        visit("wars", wars);
        visit("ladder", ladder);
        visit("sales", sales);
        visit("tradeHouse", tradeHouse);
        visit("orders", orders);
    }
};

}  // namespace services
