#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "tools/pack/ByteWriter.h"

namespace services {

struct Player;
struct World;

/// A fight for a rank. Both players can watch it again.
struct LadderFight {
    struct Side {
        int32_t player = 0;
        std::string name = {};
        int32_t rank = 0;       ///< After the fight.
        std::string film = {};  ///< The fight as this player's client plays it, packed; empty for residents.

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

/// The ladder of a week. The ranks themselves are in `Player::rank`.
struct Ladder {
    int64_t begin = 0;  ///< The Monday, in ms since 1970.
    int32_t lastFight = 0;
    std::vector<LadderFight> fights = {};  ///< The last fights of each player, the oldest first.

    void fields(auto&& visit) {
        visit("begin", begin);
        visit("lastFight", lastFight);
        visit("fights", fights);
    }
};

/// When a week begins, in ms since 1970: on Monday at midnight, local time. 0 is this week, 1 the next one.
int64_t beginOfWeek(int weeksFromNow);

/// On a new Monday, the residents get their first ranks back. All others leave the ladder, and can join
/// again.
void beginWeekOfLadder(World& world);

std::vector<Player*> playersOnLadder(World& world);  ///< By rank, the best first.
void joinLadder(Player& player, World& world);       ///< Behind all others, unless it is there already.
void leaveLadder(Player& player, World& world);      ///< All behind it move up.

/// Gives the fight its number. Drops older fights: each player keeps his last 15, and residents keep none.
void keepFight(LadderFight fight, World& world);
std::vector<const LadderFight*> fightsOf(int32_t player, const World& world);  ///< The newest first.

std::string packFilm(const pack::ByteWriter& bytes);
pack::ByteWriter unpackFilm(const std::string& film);

}  // namespace services
