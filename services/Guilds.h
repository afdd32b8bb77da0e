#pragma once

#include <string>
#include <vector>

#include "services/Tables.h"

namespace services {

struct Guild;
struct GuildBuilding;
struct Player;
struct World;

// Guilds, and who belongs to them. When a player joins, rises or leaves, whoever sees him hears of it. What
// others have decided about him he reads in a letter.

enum GuildTitle { Leader = 1, Elder = 2, Member = 9 };

Guild* findGuild(int32_t id, World& world);                        ///< Null when there is none.
Guild* guildOf(const Player& player, World& world);                ///< Null for who is in none.
std::vector<Player*> membersOf(const Guild& guild, World& world);  ///< Who leads comes first.
/// The best comes first.
std::vector<Guild*> guildsByRank(World& world);

/// Its store has what the first work on its main hall takes.
Guild& foundGuild(const std::string& name, Player& leader, World& world);
void joinGuild(Player& player, const Guild& guild, World& world);
/// Who leads hands over to the next in rank. Without members a guild ends. Who is in none withdraws what it
/// has applied for.
void leaveGuild(Player& player, World& world);
void giveTitle(Player& player, GuildTitle title, World& world);

/// A building rises when the work is done.
int32_t levelOf(const GuildBuilding& building);
int32_t levelOf(const Guild& guild);  ///< That of its main hall.
/// What a level of a building takes. Throws when there is no such level.
Tables::Row planOf(int32_t building, int32_t level, const Tables& tables);

}  // namespace services
