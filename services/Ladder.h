#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "tools/pack/ByteWriter.h"

namespace services {

struct Player;
struct World;

/// A fight for a rank, for those who want to watch it again.
struct LadderFight {
    struct Side {
        int32_t player = 0;
        std::string name = {};
        int32_t rank = 0;       ///< After the fight.
        std::string film = {};  ///< What its client plays, packed; empty for who has none.

        void fields(auto&& visit) {
            visit("player", player);
            visit("name", name);
            visit("rank", rank);
            visit("film", film);
        }
    };

    int32_t id = 0;
    Side challenger = {};
    Side challenged = {};
    bool isWon = false;  ///< By the challenger.
    int64_t time = 0;    ///< In ms since 1970.

    void fields(auto&& visit) {
        visit("id", id);
        visit("challenger", challenger);
        visit("challenged", challenged);
        visit("isWon", isWon);
        visit("time", time);
    }
};

/// The ladder of a week. Who has which rank is with the players.
struct Ladder {
    int64_t begin = 0;  ///< The Monday, in ms since 1970.
    int32_t lastFight = 0;
    std::vector<LadderFight> fights = {};  ///< The last ones of each player, in their order.

    void fields(auto&& visit) {
        visit("begin", begin);
        visit("lastFight", lastFight);
        visit("fights", fights);
    }
};

/// When the week begins that comes so many weeks after this one, in ms since 1970, local time.
int64_t beginOfWeek(int weeksFromNow);

/// On a new Monday the residents stand where they began, and players join anew.
void beginWeekOfLadder(World& world);

std::vector<Player*> playersOnLadder(World& world);  ///< The first one first, without gaps.
void joinLadder(Player& player, World& world);       ///< Behind all others, unless it is there already.
void leaveLadder(Player& player, World& world);      ///< All behind it move up.

/// Gives the fight its number, and forgets those that are too old for both who fought.
void keepFight(LadderFight fight, World& world);
std::vector<const LadderFight*> fightsOf(int32_t player, const World& world);  ///< The last one first.

std::string packFilm(const pack::ByteWriter& bytes);
pack::ByteWriter unpackFilm(const std::string& film);

}  // namespace services
