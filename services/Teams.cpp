/*
 * Forms, changes and dissolves teams, and tells clients about it. The members share one Team
 * through their pointers, so a change made through one player is seen by all. Each change goes out
 * twice: as a push for the clients on the map, and as a line of text for the members. The pushes
 * read the player's team, so they must be sent while he still has it.
 */
#include "services/Teams.h"

#include <algorithm>

#include "services/Random.h"
#include "services/TryForEach.h"

namespace services {

namespace {

constexpr int kTeamChanged = 112;  // the push
// The first byte of the push. Known is followed by the whole team record, the others by the ids of
// the team and the player.
enum Change { Known = 1, Left = 3, Appointed = 7, Dissolved = 8 };

void tell(const Player& player, Reply& news, World& world) {
    for (const ByteWriter& control : news.controls()) world.tellOthersOnMap(player, control);
    world.tell(player, news);
}

// The player must still have his team here, as its id goes into the push.
void tellChange(Change change, const Player& player, World& world) {
    Reply news;
    ByteWriter& out = news.add(kTeamChanged);
    out.byte(change);
    out.integer(player.team->id);
    out.integer(player.id);
    tell(player, news, world);
}

// One deed serves both texts: "当上了队长。" becomes "你当上了队长。" for the player himself, and his name
// takes the place of "你" for his team mates.
void tellMembers(const Player& about, const std::string& deed, World& world) {
    world.letKnow(about, "你" + deed);
    tellTeamMates(about, deed, world);
}

}  // namespace

bool follows(const Player& player) {
    return player.team && player.team->leader != player.id;
}

Party partyOf(Player& player, World& world) {
    Party party = {&player};
    // A follower acts for himself alone, as does a player without a team. Only a leader brings the
    // others along.
    if (!player.team || follows(player)) return party;
    for (const int32_t member : player.team->members)
        if (member != player.id) party.push_back(world.accounts.player(member));
    return party;
}

std::string obstacleOf(const Party& party, const std::function<std::string(const Player&)>& obstacle) {
    // Stops at the first player with a reason. The text is meant for the front of the party, so he
    // is "你" and the others go by name.
    for (const Player* player : party)
        if (const std::string reason = obstacle(*player); !reason.empty())
            return (player == party.front() ? "你" : player->name) + reason;
    return "";
}

void joinTeam(Player& player, Player& member, World& world) {
    // The founder is already in the list, so the push_back below makes a team of two. Neither a
    // full team nor an older team of the player is checked here.
    if (!member.team)
        member.team =
            std::make_shared<Team>(Team{.id = randomId(), .leader = member.id, .members = {member.id}});
    player.team = member.team;
    player.team->members.push_back(player.id);
    // All show them on one cell from now on.
    const Player& leader = *world.accounts.player(player.team->leader);
    player.x = leader.x;
    player.y = leader.y;

    Reply news;
    ByteWriter& out = news.add(kTeamChanged);
    out.byte(Known);
    // Written after the player was added, so that the record already contains him.
    out.section(teamRecord(*player.team, world));
    tell(player, news, world);
    tellMembers(player, "加入了队伍。", world);
}

void leaveTeam(Player& player, World& world, const std::string& words) {
    if (!player.team) return;
    std::vector<int32_t>& members = player.team->members;
    // With two members, one would remain alone, and a team needs two. The other reads that the
    // team is dissolved, this player only `words`.
    if (members.size() <= 2) {
        dissolveTeam(player, world);
        return world.letKnow(player, words);
    }
    // He has a team and doesn't follow, so he leads it. The longest-standing other member takes
    // over: of {5, 8, 9} led by 5, it is 8. There is one, as more than two are left here.
    if (!follows(player)) {
        const auto next = std::ranges::find_if(members, [&](int32_t id) { return id != player.id; });
        appointLeader(*world.accounts.player(*next), world);
    }
    // All messages go out before he is taken from the list and loses his pointer: they need the
    // team's id and its members.
    tellChange(Left, player, world);
    world.letKnow(player, words);
    tellTeamMates(player, "离开了队伍。", world);
    std::erase(members, player.id);
    player.team = nullptr;
}

void appointLeader(const Player& player, World& world) {
    // The player is const, but the team behind his pointer isn't: this changes it for all members.
    player.team->leader = player.id;
    tellChange(Appointed, player, world);
    tellMembers(player, "当上了队长。", world);
}

void dissolveTeam(Player& player, World& world) {
    tellChange(Dissolved, player, world);
    // The loop holds a pointer of its own. Without it, the team and the list being walked would
    // vanish once the last member's pointer is cleared.
    for (const std::shared_ptr<Team> team = player.team; const int32_t id : team->members) {
        Player& member = *world.accounts.player(id);
        member.team = nullptr;
        if (id != player.id) world.letKnow(member, "队伍解散了。");
    }
}

void leaveAbsentBehind(World& world) {
    constexpr int64_t kPatience = 60'000;
    // If both members of a pair are gone, the first call dissolves the team, and the second finds
    // none and returns.
    tryForEach(world.goneBefore(now() - kPatience),
               [&](const World::Present& gone) { leaveTeam(*gone.player, world); });
}

void tellTeamMates(const Player& player, const std::string& deed, World& world) {
    if (!player.team) return;
    for (const int32_t id : player.team->members)
        if (id != player.id) world.letKnow(*world.accounts.player(id), player.name + deed);
}

ByteWriter teamRecord(const Team& team, World& world) {
    ByteWriter out;
    // The client reads the fields in this order: the team's id, the leader's id, then one record
    // for each member.
    out.integer(team.id);
    out.integer(team.leader);
    addList(out, team.members, [&](int32_t id) {
        const Player& member = *world.accounts.player(id);
        ByteWriter record;
        record.integer(member.id);
        record.text(member.name);
        record.shortInt(member.level);
        record.byte(member.job);
        record.byte(member.sex);
        record.flag(member.id == team.leader);
        return record;
    });
    return out;
}

std::vector<const Team*> teamsOnMap(const Player& player, World& world) {
    std::vector<const Team*> teams;
    if (player.team) teams.push_back(player.team.get());
    // Several players on the map can share a team, hence the search before adding. The pointers
    // don't keep the teams alive, so use the list before teams change.
    for (const World::Present& other : world.othersOnMap(player))
        if (const Team* team = other.player->team.get();
            team && std::ranges::find(teams, team) == teams.end())
            teams.push_back(team);
    return teams;
}

}  // namespace services
