/*
 * Keeps guilds in step with the fields of players that refer to them. Membership is stored with
 * the players alone, so members are searched for anew each time, while names, stocks and buildings
 * are in the commons. Founding and joining go through enrol, which clears applications, sets guild
 * and title, and shows the result; leaving may pass on the lead or end the guild. Pointers and
 * references to guilds lead into a vector, so they hold only until a guild is added or removed.
 */
#include "services/Guilds.h"

#include <algorithm>
#include <tuple>

#include "services/Records.h"
#include "services/Reply.h"
#include "services/Territories.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

/// Whatever the player belongs to now, with the next reply to each.
void showGuild(const Player& player, World& world) {
    constexpr int kBelongs = 141;
    Reply news;
    ByteWriter& out = news.add(kBelongs);
    out.integer(player.id);
    out.section(membershipRecord(player, world));
    world.tellOthersOnMap(player, out);
    world.tell(player, news);
}

void withdrawApplications(const Player& player, World& world) {
    for (Guild& guild : world.accounts.commons.guilds) std::erase(guild.applicants, player.id);
}

void enrol(Player& player, int32_t guild, GuildTitle title, World& world) {
    withdrawApplications(player, world);
    // Guild and title are set first, as showGuild sends whatever the player belongs to by then.
    player.guild = guild;
    player.guildTitle = title;
    keepOutOfWars(player, world);
    showGuild(player, world);
}

const char* letterFor(GuildTitle title) {
    switch (title) {
        case Leader:
            return "从今天起，公会由你来带了。大家都在大厅里等你。";
        case Elder:
            return "从今天起，你是我们的长老了。新来的人，请你多照应。";
        default:
            return "长老的担子放下啦，谢谢你这些天的照应。";
    }
}

}  // namespace

Guild* findGuild(int32_t id, World& world) {
    std::vector<Guild>& guilds = world.accounts.commons.guilds;
    const auto found = std::ranges::find(guilds, id, &Guild::id);
    return found == guilds.end() ? nullptr : &*found;
}

Guild* guildOf(const Player& player, World& world) {
    // New ids begin with 1, so the 0 of a player without a guild finds nothing.
    return findGuild(player.guild, world);
}

std::vector<Player*> membersOf(const Guild& guild, World& world) {
    std::vector<Player*> members =
        world.accounts.playersWho([&](const Player& player) { return player.guild == guild.id; });
    // Titles sort by their numbers: leader 1, elder 2, member 9. The minus signs put higher points
    // first, then higher levels.
    std::ranges::stable_sort(members, {}, [](const Player* member) {
        return std::tuple(member->guildTitle, -member->guildPoints, -member->level);
    });
    return members;
}

std::vector<Guild*> guildsByRank(World& world) {
    std::vector<Guild*> guilds;
    for (Guild& guild : world.accounts.commons.guilds) guilds.push_back(&guild);
    std::ranges::stable_sort(
        guilds, {}, [](const Guild* guild) { return std::pair(-levelOf(*guild), -guild->liveness); });
    return guilds;
}

Guild& foundGuild(const std::string& name, Player& leader, World& world) {
    Commons& commons = world.accounts.commons;
    // Raises the counter to the highest id in use: with guild 7 present and lastGuild at 0, the
    // new one gets 8.
    for (const Guild& guild : commons.guilds) commons.lastGuild = std::max(commons.lastGuild, guild.id);
    Guild& guild = commons.guilds.emplace_back(Guild{.id = ++commons.lastGuild, .name = name});
    const Tables::Row firstWork = planOf(guild.buildings.front().id, 2, world.tables);
    guild.stone = firstWork.number("reqStone");
    guild.wood = firstWork.number("reqWood");
    guild.diamonds = firstWork.number("reqMoney1");
    enrol(leader, guild.id, Leader, world);
    return guild;
}

void joinGuild(Player& player, const Guild& guild, World& world) {
    // The members are looked up before enrol changes the player, so a newcomer isn't among them.
    enrol(player, guild.id, membersOf(guild, world).empty() ? Leader : Member, world);
    writeNews(guild.name, "欢迎！从今天起你就是我们公会的人了，到大厅里来坐坐吧。", player);
}

void leaveGuild(Player& player, World& world) {
    withdrawApplications(player, world);
    const Guild* guild = guildOf(player, world);
    if (!guild) return;
    const bool hasLed = player.guildTitle == Leader;
    player.guild = player.guildTitle = 0;
    showGuild(player, world);
    // His guild is already 0 here, so he isn't among the others.
    const std::vector<Player*> others = membersOf(*guild, world);
    // The id is copied for the comparison, since guild points into the vector whose elements move
    // during the erasing.
    if (others.empty())
        std::erase_if(world.accounts.commons.guilds,
                      [id = guild->id](const Guild& each) { return each.id == id; });
    else if (hasLed)
        giveTitle(*others.front(), Leader, world);
}

void giveTitle(Player& player, GuildTitle title, World& world) {
    if (player.guildTitle == title) return;
    player.guildTitle = title;
    showGuild(player, world);
    // No letter goes to the player whose own request brings the new title.
    const bool handsOver = player.id == world.asker.player;
    if (!handsOver) writeNews(guildOf(player, world)->name, letterFor(title), player);
}

int32_t levelOf(const GuildBuilding& building) {
    // A building at level 3 whose work still goes on counts as level 2.
    return building.done > now() ? building.level - 1 : building.level;
}

int32_t levelOf(const Guild& guild) {
    return levelOf(guild.buildings.front());
}

Tables::Row planOf(int32_t building, int32_t level, const Tables& tables) {
    for (const Tables::Row& row : tables.rows("tbl_gbuilding_model", building))
        if (row.number("level") == level) return row;
    throw std::out_of_range("no building has this level");
}

}  // namespace services
