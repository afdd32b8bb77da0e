#pragma once

#include <string>
#include <vector>

#include "services/Tables.h"

namespace services {

struct Guild;
struct GuildBuilding;
struct Player;
struct World;

// Guilds and their members. When a player joins, leaves or gets another title, the clients on his map show
// it. If somebody else has decided it, he gets a letter.

enum GuildTitle { Leader = 1, Elder = 2, Member = 9 };

Guild* findGuild(int32_t id, World& world);                        ///< Null when there is none.
Guild* guildOf(const Player& player, World& world);                ///< Null when he has no guild.
std::vector<Player*> membersOf(const Guild& guild, World& world);  ///< The leader comes first.
std::vector<Guild*> guildsByRank(World& world);                    ///< The best one comes first.

/// The new guild owns what it takes to build the second level of its main hall.
Guild& foundGuild(const std::string& name, Player& leader, World& world);
/// The first member leads the guild.
void joinGuild(Player& player, const Guild& guild, World& world);
/// When the leader goes, the next in rank leads. When the last member goes, the guild ends. A player without
/// a guild only withdraws his applications.
void leaveGuild(Player& player, World& world);
void giveTitle(Player& player, GuildTitle title, World& world);

/// The level that the building has now. The next one counts when the work on it is done.
int32_t levelOf(const GuildBuilding& building);
int32_t levelOf(const Guild& guild);  ///< That of its main hall.
/// What it takes to build this level. Throws when there is no such level.
Tables::Row planOf(int32_t building, int32_t level, const Tables& tables);

}  // namespace services
