/*
 * Reads residents and their guilds from a text file and settles them in the world as players.
 * readResidents only builds plain descriptions; settleResidents makes real players and guilds of
 * those that the world doesn't have yet. It can therefore run again on a world that already holds
 * them.
 */
#include "services/Residents.h"

#include <algorithm>
#include <utility>

#include "services/Clothes.h"
#include "services/Guilds.h"
#include "services/Newcomer.h"
#include "services/Pets.h"
#include "services/World.h"
#include "tools/pack/Source.h"

using pack::SourceBlock;
using pack::SourceLine;

namespace services {

namespace {

/// Reads one of these words, and returns its number in the protocol. -1 when the line has none of them.
template <size_t N>
int32_t readOneOf(const std::pair<const char*, int32_t> (&words)[N], SourceLine& line) {
    // The search stops at the first word that the line accepts, so no further word is tried on it.
    // Callers test for a number above 0, which the numbers in `words` must be.
    const auto* found =
        std::ranges::find_if(words, [&](const auto& each) { return line.accept(each.first); });
    return found == std::end(words) ? -1 : found->second;
}

int32_t readGuildNumber(SourceLine& line) {
    return line.integer("the number of a guild", 1, INT32_MAX);
}

Guild readGuild(SourceLine heading, std::vector<SourceBlock> properties) {
    // Initializers run from left to right, so the number is read before rest() takes what remains
    // as the name.
    Guild guild{.id = readGuildNumber(heading), .name = heading.rest("a name")};
    for (auto& [line, inner] : properties) {
        if (line.accept("level")) {
            const int level = line.integer("a level", 1, 10);
            // The file has one level for the whole guild; each building gets it.
            for (GuildBuilding& building : guild.buildings) building.level = level;
        } else if (line.accept("liveness")) {
            guild.liveness = line.integer("how lively it is", 0, INT32_MAX);
        } else {
            line.expect("notice");
            guild.notice = line.rest("what members read");
        }
        line.end();
    }
    return guild;
}

Resident readResident(SourceLine heading, std::vector<SourceBlock> properties) {
    constexpr std::pair<const char*, int32_t> kJobs[] = {
        {"warrior", 1}, {"ranger", 2}, {"wizard", 3}, {"hunter", 4}};
    constexpr std::pair<const char*, int32_t> kTitles[] = {
        {"leads guild", Leader}, {"elder of guild", Elder}, {"member of guild", Member}};
    Resident resident{.id = heading.integer("a number", kFirstResident, INT32_MAX),
                      .name = heading.rest("a name")};
    // Properties may come in any order. Another pet line adds a pet, while other repeated lines
    // replace what was read before.
    for (auto& [line, inner] : properties) {
        if (const int32_t job = readOneOf(kJobs, line); job > 0) {
            resident.job = job;
        } else if (const int32_t title = readOneOf(kTitles, line); title > 0) {
            resident.guildTitle = title;
            resident.guild = readGuildNumber(line);
        } else if (line.accept("female")) {
            resident.sex = kFemale;
        } else if (line.accept("level")) {
            // The upper limit is what fits into the short that playerRecord writes for a level.
            resident.level = line.integer("a level", 1, INT16_MAX);
        } else if (line.accept("pet")) {
            resident.pets.push_back(line.integer("a kind", 1, INT32_MAX));
        } else if (line.accept("damage")) {
            resident.worldBossDamage = line.integer("damage", 1, INT32_MAX);
        } else if (line.accept("answers")) {
            resident.answer = line.rest("a sentence");
        } else {
            line.refuse("no resident has '" + line.word("a property") + "'");
        }
        line.end();
    }
    return resident;
}

// Begins with an ordinary newcomer and then puts the resident's own values over it, so whatever
// the file doesn't mention is as for any new player.
Player playerOf(const Resident& resident, const World& world) {
    Player player = newcomer(world, resident.name, resident.job, resident.sex);
    player.id = resident.id;
    raise(player, resident.level);
    player.guild = resident.guild;
    player.guildTitle = resident.guildTitle;
    // Only the pets of the file shall remain, in its order and on the level of the resident.
    player.pets.clear();
    for (const int32_t kind : resident.pets)
        player.pets.push_back(newPet(kind, resident.level, world.tables));
    return player;
}

}  // namespace

std::string Residents::answerOf(int32_t id) const {
    const auto resident = std::ranges::find(people, id, &Resident::id);
    // An unknown id gives the same empty text as a resident without an answer.
    return resident == people.end() ? "" : resident->answer;
}

Residents readResidents(const std::filesystem::path& file) {
    Residents residents;
    for (auto& [line, properties] : pack::readBlocks(file)) {
        if (line.accept("guild")) {
            residents.guilds.push_back(readGuild(line, properties));
        } else {
            line.expect("resident");
            residents.people.push_back(readResident(line, properties));
        }
    }
    return residents;
}

void settleResidents(World& world) {
    // A guild that is there already stays untouched, so what it has become isn't set back to its
    // beginnings.
    for (const Guild& guild : world.residents.guilds)
        if (!findGuild(guild.id, world)) world.accounts.commons.guilds.push_back(guild);
    for (const Resident& resident : world.residents.people) {
        // The id finds a resident who was settled before, the name one that somebody else bears.
        // Either keeps him out.
        if (world.accounts.player(resident.id) || world.accounts.playerNamed(resident.name)) continue;
        Player& player = world.accounts.add(playerOf(resident, world));
        // Each one goes behind the last, so the order of the file becomes that of the ranks: after
        // rank 10 come 11 and 12.
        player.rank = world.accounts.lastRank() + 1;
        // Begins with the second pet, which takes place 0, and the third takes place 1. The first
        // pet gets no place here.
        for (size_t i = 1; i < player.pets.size(); i++) player.battlePets.at(i - 1) = player.pets[i].id;
    }
}

}  // namespace services
