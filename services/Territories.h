#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "services/Commons.h"
#include "services/Player.h"
#include "tools/pack/ByteWriter.h"
#include "tools/pack/Map.h"

namespace services {

using pack::ByteWriter;

struct Fight;
struct World;

/// What guilds fight for. The winner of a war gets what the territory gives, and holds it until the next war.
struct Territory {
    int32_t id = 0;
    std::string name = {};
    int32_t icon = 0;
    std::string info = {};
    int32_t liveness = 0;  ///< A guild needs so much of it to declare war here,
    int32_t level = 1;     ///< and a main hall of this level.
    int32_t stone = 0;
    int32_t wood = 0;
    int32_t diamonds = 0;
    int32_t firstHolder = 0;  ///< The guild that holds it before the first war; 0: none.
};

/// Reads a file with entries like this one:
///
///     territory 1 风车坡
///       icon 1                   its picture
///       tells TEXT
///       liveness 100             what a guild must have to declare war
///       level 2                  how high its main hall must be; 1 unless given
///       gives 400 stone, 400 wood, 20 diamonds
///       held by guild 8          at the beginning; nobody unless given
std::vector<Territory> readTerritories(const std::filesystem::path& file);

// ---- Wars

constexpr int32_t kBattlefield = 4001;  ///< The map. Each territory has a copy of its own.

War& warFor(int32_t territory, World& world);  ///< The last war for it, which may be over.
void beginWar(const Territory& territory, const Guild& attacker, World& world);
void endWars(World& world);  ///< Ends the wars whose time is up.

/// Why the player doesn't fight in this war, as `obstacleOf` takes it. Empty when he does.
std::string obstacleToWar(const War& war, const Player& player);
bool fightsIn(const War& war, const Player& player);  ///< False when the war is over.
/// A player who has just joined a guild doesn't fight in its wars that are already on: he may be weak, and
/// the other guild gets points for beating him.
void keepOutOfWars(const Player& newMember, World& world);
/// Where the members of this guild arrive on the battlefield.
pack::Cell campOf(int32_t guild, const War& war, const World& world);
/// Whether this guard belongs to the other side, and hasn't been beaten yet.
bool isEnemy(int32_t guard, const Player& player, const War& war);
/// Whether these two are on the same battlefield and fight for different guilds. Members of one team are
/// never enemies.
bool areEnemies(const Player& player, const Player& other, World& world);
/// To call after every fight. On a battlefield, the winners' guild gets points: that of their leader, and
/// once for each guard.
void scoreFight(const Fight& fight, World& world);

ByteWriter territoryRecord(const Territory& territory, World& world);  ///< For the list of territories.
ByteWriter warRecord(const War& war, const World& world);              ///< For players on the battlefield.

}  // namespace services
