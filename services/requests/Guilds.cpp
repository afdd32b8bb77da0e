#include "services/Guilds.h"

#include <algorithm>

#include "services/Progress.h"
#include "services/Records.h"
#include "services/Teams.h"
#include "services/TryForEach.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ControlId { Jumped = 8, Answered = 56, Notice = 137 };
enum Operation {
    Found = 1,
    Dissolve = 2,
    Donate = 3,
    ChangeNotice = 4,
    ShowOwn = 5,
    ShowOther = 6,
    ListGuilds = 7,
    ListMembers = 8,
    ListApplicants = 9,
    Apply = 10,
    Accept = 11,
    Refuse = 12,
    Leave = 13,
    Expel = 14,
    ChangeTitle = 15,
    Build = 16,
    ListTerritories = 17,
    DeclareWar = 18
};

constexpr const char* kHasNone = "你还没有加入公会。";
constexpr const char* kHasOne = "你已经有公会了。";
constexpr const char* kIsNoMember = "公会里没有这个人。";
constexpr const char* kMemberFights = "正在为公会战斗呢，打完这一场再说。";
constexpr const char* kLeadersOnly = "只有会长才能这样做。";
constexpr const char* kEldersOnly = "只有会长和长老才能这样做。";

void refuse(const std::string& reason, Reply& reply) {
    reply.fail(Answered, reason);
}

ByteWriter& accept(Operation operation, Reply& reply) {
    return reply.succeed(Answered, operation);
}

bool leads(const Player& player) {
    return player.guild != 0 && player.guildTitle == Leader;
}

bool isElder(const Player& player) {
    return leads(player) || (player.guild != 0 && player.guildTitle == Elder);
}

Player* findMember(int32_t id, const Player& player, World& world) {
    Player* member = world.accounts.player(id);
    return member && player.guild != 0 && member->guild == player.guild ? member : nullptr;
}

// ---- What clients read

ByteWriter guildRecord(const Guild& guild, World& world) {
    const std::vector<Player*> members = membersOf(guild, world);
    ByteWriter out;
    out.integer(guild.id);
    out.text(guild.name);
    out.byte(levelOf(guild));
    out.integer(guild.stone);
    out.integer(guild.wood);
    out.integer(guild.diamonds);
    out.integer(guild.liveness);
    out.text(guild.notice);
    out.shortInt(static_cast<int>(members.size()));
    out.text(members.empty() ? "" : members.front()->name);
    return out;
}

ByteWriter buildingRecord(const GuildBuilding& building) {
    ByteWriter out;
    out.byte(building.id);
    out.byte(building.level);
    out.longInt(building.done);
    return out;
}

/// Of a member, or of somebody who wants to become one.
ByteWriter memberRecord(const Player& player, World& world) {
    ByteWriter out;
    out.integer(player.guild);
    out.byte(player.guildTitle);
    out.integer(player.id);
    out.text(player.name);
    out.byte(player.level);
    out.byte(player.job);
    out.byte(player.sex);
    out.flag(world.isOnline(player));
    return out;
}

/// How many rows a page has. Clients ask for the next page when the player scrolls to the end of the list,
/// and he can only scroll when the first page fills it.
constexpr size_t kRows = 10;

/// Writes one page of a list, and the length of the whole list. Pages count from 1. Behind the last one they
/// are empty.
template <class List, class Write>
void addPage(ByteWriter& out, const List& all, int32_t page, Write record, size_t rows = kRows) {
    const size_t begin = page < 1 ? all.size() : std::min(all.size(), (static_cast<size_t>(page) - 1) * rows);
    const size_t end = std::min(all.size(), begin + rows);
    addList(out,
            std::vector(all.begin() + static_cast<std::ptrdiff_t>(begin),
                        all.begin() + static_cast<std::ptrdiff_t>(end)),
            record);
    out.integer(static_cast<int32_t>(all.size()));
}

// ---- Guilds, for everybody

void found(const Request& request, Player& player, World& world, Reply& reply) {
    const std::string name = request.hexText(2);
    if (player.guild != 0) return refuse(kHasOne, reply);
    if (const std::string fault = faultOfGuildName(name, world); !fault.empty()) return refuse(fault, reply);
    const Guild& guild = foundGuild(name, player, world);
    accept(Found, reply).section(guildRecord(guild, world));
}

void showOther(const Request& request, Player&, World& world, Reply& reply) {
    const Guild* guild = findGuild(request.integer<int32_t>(2), world);
    if (!guild) return refuse("这个公会已经解散了。", reply);
    accept(ShowOther, reply).section(guildRecord(*guild, world));
}

void listGuilds(const Request& request, Player&, World& world, Reply& reply) {
    const std::vector<Guild*> guilds = guildsByRank(world);
    const auto rankOf = [&](const Guild* guild) {
        return static_cast<int32_t>(std::ranges::find(guilds, guild) - guilds.begin()) + 1;
    };
    addPage(accept(ListGuilds, reply), guilds, request.integer<int32_t>(2), [&](const Guild* guild) {
        ByteWriter out;
        out.integer(guild->id);
        out.text(guild->name);
        out.byte(levelOf(*guild));
        out.integer(rankOf(guild));
        return out;
    });
}

void apply(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kApplied = 9;
    Guild* guild = findGuild(request.integer<int32_t>(2), world);
    if (player.guild != 0) return refuse(kHasOne, reply);
    if (!guild) return refuse("这个公会已经解散了。", reply);
    if (std::ranges::count(guild->applicants, player.id) > 0)
        return refuse("你已经申请过了，等等回音吧。", reply);
    guild->applicants.push_back(player.id);
    accept(Apply, reply);
    for (const Player* member : membersOf(*guild, world)) {
        if (!isElder(*member)) continue;
        Reply news;
        ByteWriter& out = news.add(Notice);
        out.byte(kApplied);
        out.integer(static_cast<int32_t>(guild->applicants.size()));
        world.tell(*member, news);
    }
}

/// Out of a hall or off a battlefield where he has no business any more. Followers go when their leader does.
void sendHome(Player& player, World& world) {
    if (player.stay.kind == Stay::None || follows(player)) return;
    Reply news;
    endStay(player, world, news);
    world.tell(player, news);
}

/// Takes the player out of his guild. If he is in a hall or on a battlefield, he leaves his team and goes
/// home, as only members may stay there. If he is in a fight, clearBattlefields sends him home after it.
void endMembership(Player& player, World& world) {
    leaveGuild(player, world);
    if (player.stay.kind == Stay::None || player.fight) return;
    leaveTeam(player, world);
    sendHome(player, world);
}

// ---- The own guild

void showOwn(const Request&, Player& player, World& world, Reply& reply) {
    const Guild* guild = guildOf(player, world);
    if (!guild) return refuse(kHasNone, reply);
    ByteWriter& out = accept(ShowOwn, reply);
    out.section(guildRecord(*guild, world));
    addList(out, guild->buildings, buildingRecord);
}

/// Lists the members of the player's guild, 200 on a page, which is as good as all.
void listMembers(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr size_t kMembers = 200;
    const Guild* guild = guildOf(player, world);
    if (!guild) return refuse(kHasNone, reply);
    addPage(
        accept(ListMembers, reply), membersOf(*guild, world), request.integer<int32_t>(2),
        [&](const Player* member) { return memberRecord(*member, world); }, kMembers);
}

/// Every client asks when it comes into the world: who has no say in it gets an empty list.
void showApplicants(int32_t page, const Player& player, World& world, Reply& reply) {
    std::vector<Player*> applicants;
    if (const Guild* guild = guildOf(player, world); guild && isElder(player))
        for (const int32_t id : guild->applicants) applicants.push_back(world.accounts.player(id));
    addPage(accept(ListApplicants, reply), applicants, page,
            [&](const Player* applicant) { return memberRecord(*applicant, world); });
}

void listApplicants(const Request& request, Player& player, World& world, Reply& reply) {
    showApplicants(request.integer<int32_t>(2), player, world, reply);
}

void donate(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int32_t kStone = 35000000, kWood = 35000001;
    const auto stone = request.integer<int32_t>(2), wood = request.integer<int32_t>(3),
               diamonds = request.integer<int32_t>(4);
    Guild* guild = guildOf(player, world);
    if (!guild) return refuse(kHasNone, reply);
    if (std::min({stone, wood, diamonds}) < 0 || std::max({stone, wood, diamonds}) == 0)
        return refuse("先想好捐点什么吧。", reply);
    if (player.diamonds < diamonds) return refuse(kTooFewDiamonds, reply);
    Player after = player;
    if (!exchange(after, {{kStone, stone}, {kWood, wood}}, {}, world))
        return refuse("背包里没有那么多石材和木材。", reply);

    const int32_t points = stone + 2 * wood + diamonds / 10;  // as TAVGameCfg::getGPoints of the client
    after.diamonds -= diamonds;
    earn(after.guildPoints, points);
    become(player, std::move(after), world, reply);
    earn(guild->stone, stone);
    earn(guild->wood, wood);
    earn(guild->diamonds, diamonds);
    earn(guild->liveness, points);
    accept(Donate, reply);
}

/// Whether the member is in a fight that counts for his guild. He can't leave the guild during it: if he lost
/// as somebody without a guild, the other side would get no points.
bool fightsForGuild(const Player& member, World& world) {
    return member.fight && member.stay.kind == Stay::Battlefield &&
           fightsIn(warFor(member.stay.owner, world), member);
}

void leave(const Request&, Player& player, World& world, Reply& reply) {
    if (player.guild == 0) return refuse(kHasNone, reply);
    if (fightsForGuild(player, world)) return refuse(kMemberFights, reply);
    if (leads(player)) return refuse("会长不能退出公会，先把公会交给别人吧。", reply);
    endMembership(player, world);
    accept(Leave, reply);
}

void dissolve(const Request&, Player&, World&, Reply& reply) {
    refuse("会长不能解散公会，大家还住在里面呢。", reply);
}

// ---- For elders and the leader

void answerApplicant(Operation answer, int32_t id, Player& player, World& world, Reply& reply) {
    Guild* guild = guildOf(player, world);
    if (!guild || !isElder(player)) return refuse(kEldersOnly, reply);
    Player* applicant = world.accounts.player(id);
    if (!applicant || std::erase(guild->applicants, id) == 0) {
        constexpr int32_t kFirstPage = 1;
        refuse("这个申请已经过期了。", reply);
        return showApplicants(kFirstPage, player, world, reply);
    }
    if (answer == Accept) {
        joinGuild(*applicant, *guild, world);
    } else {
        writeNews(guild->name, "这次没能答应你的申请。别的公会也在等新朋友。", *applicant);
    }
    accept(answer, reply);
}

void acceptApplicant(const Request& request, Player& player, World& world, Reply& reply) {
    answerApplicant(Accept, request.integer<int32_t>(2), player, world, reply);
}

void refuseApplicant(const Request& request, Player& player, World& world, Reply& reply) {
    answerApplicant(Refuse, request.integer<int32_t>(2), player, world, reply);
}

void expel(const Request& request, Player& player, World& world, Reply& reply) {
    Player* member = findMember(request.integer<int32_t>(2), player, world);
    if (!isElder(player)) return refuse(kEldersOnly, reply);
    if (!member) return refuse(kIsNoMember, reply);
    if (member->guildTitle <= player.guildTitle) return refuse("你不能请走这个人。", reply);
    if (fightsForGuild(*member, world)) return refuse(kMemberFights, reply);
    endMembership(*member, world);
    writeNews(guildOf(player, world)->name, "从今天起，你不再是我们公会的人了。路上保重。", *member);
    accept(Expel, reply);
}

void build(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int64_t kMinute = 60'000;
    const auto refuseWhoComesLate = [&](const char* reason) {
        refuse(reason, reply);
        showOwn(request, player, world, reply);
    };
    const auto id = request.integer<int32_t>(2), level = request.integer<int32_t>(3);
    Guild* guild = guildOf(player, world);
    if (!guild || !isElder(player)) return refuse(kEldersOnly, reply);
    const auto building = std::ranges::find(guild->buildings, id, &GuildBuilding::id);
    if (building == guild->buildings.end()) throw Malformed("guilds have no such building");
    if (building->done > now()) return refuseWhoComesLate("这里正在施工。");
    if (level != building->level + 1) return refuseWhoComesLate("它的等级已经变了。");

    const Tables::Row plan = planOf(id, level, world.tables);
    const int32_t stone = plan.number("reqStone"), wood = plan.number("reqWood"),
                  diamonds = plan.number("reqMoney1");
    if (levelOf(*guild) < plan.number("reqLevel")) return refuse("主城的等级还不够。", reply);
    if (guild->liveness < plan.number("reqLiveness"))
        return refuse("公会的活跃度还不够，大家多捐一点吧。", reply);
    if (guild->stone < stone || guild->wood < wood || guild->diamonds < diamonds)
        return refuse("公会仓库里的东西还不够。", reply);
    guild->stone -= stone;
    guild->wood -= wood;
    guild->diamonds -= diamonds;
    building->level = level;
    building->done = now() + plan.number("reqTime") * kMinute;
    accept(Build, reply);
}

// ---- For the leader

void changeNotice(const Request& request, Player& player, World& world, Reply& reply) {
    const std::string notice = request.hexText(2);
    Guild* guild = guildOf(player, world);
    if (!guild || !leads(player)) return refuse(kLeadersOnly, reply);
    if (const std::string fault = faultOfText(notice); !fault.empty()) return refuse(fault, reply);
    guild->notice = notice;
    accept(ChangeNotice, reply);
}

/// There is one leader: who appoints another one becomes an elder.
void changeTitle(const Request& request, Player& player, World& world, Reply& reply) {
    Player* member = findMember(request.integer<int32_t>(2), player, world);
    const auto title = request.integer<int32_t>(3);
    if (title != Leader && title != Elder && title != Member) throw Malformed("nobody has this title");
    if (!leads(player)) return refuse(kLeadersOnly, reply);
    if (!member || member == &player) return refuse(kIsNoMember, reply);
    giveTitle(*member, static_cast<GuildTitle>(title), world);
    if (title == Leader) giveTitle(player, Elder, world);
    accept(ChangeTitle, reply);
}

/// Sends everybody home who is still on the battlefield of this territory, even out of a fight. It is called
/// before a new war begins: whoever stayed would go on seeing the clock and the points of the last one.
void clearBattlefield(int32_t territory, World& world) {
    const auto isThere = [territory](const Player& player) {
        return player.stay.kind == Stay::Battlefield && player.stay.owner == territory;
    };
    for (Player* player : world.accounts.playersWho(isThere)) sendHome(*player, world);
}

void listTerritories(const Request&, Player&, World& world, Reply& reply) {
    addList(accept(ListTerritories, reply), world.territories,
            [&](const Territory& territory) { return territoryRecord(territory, world); });
}

void declareWar(const Request& request, Player& player, World& world, Reply& reply) {
    const auto territory = std::ranges::find(world.territories, request.integer<int32_t>(2), &Territory::id);
    if (territory == world.territories.end()) throw Malformed("there is no such territory");
    const Guild* guild = guildOf(player, world);
    if (!guild || !leads(player)) return refuse(kLeadersOnly, reply);
    if (guild->liveness < territory->liveness || levelOf(*guild) < territory->level)
        return refuse("要有" + std::to_string(territory->level) + "级主城和" +
                          std::to_string(territory->liveness) + "点活跃度，才能向这里宣战。",
                      reply);
    const War& war = warFor(territory->id, world);
    if (war.isOn) {
        refuse("这里正在打仗，等他们分出胜负吧。", reply);
        return listTerritories(request, player, world, reply);
    }
    if (war.holder == guild->id) return refuse("这里已经插着你们的旗子了。", reply);
    clearBattlefield(territory->id, world);
    beginWar(*territory, *guild, world);
    accept(DeclareWar, reply);
}

// ---- Halls and battlefields

/// Takes the player to a hall or a battlefield. `Player::stay` keeps the place to which he goes back. If he
/// comes from another hall or battlefield, that place stays the same.
void stayAt(const pack::Map& map, pack::Cell cell, Stay::Kind kind, int32_t owner, Player& player,
            World& world, Reply& reply) {
    if (player.expedition) returnToEntrance(player, world);  // nobody comes back into a dungeon
    Stay stay = player.stay;
    if (stay.kind == Stay::None) stay = {.map = player.map, .x = player.x, .y = player.y};
    stay.kind = kind;
    stay.owner = owner;
    travel(player, map, cell, world, {.stay = stay});
    reply.succeed(Jumped);
    addWorld(player, world, reply);
}

using Answer = void (*)(const Request&, Player&, World&, Reply&);
const std::map<int32_t, Answer> kOperations = {
    // A line for each, so that a new one changes no other.
    // clang-format off
    {Found, found},
    {Dissolve, dissolve},
    {Donate, donate},
    {ChangeNotice, changeNotice},
    {ShowOwn, showOwn},
    {ShowOther, showOther},
    {ListGuilds, listGuilds},
    {ListMembers, listMembers},
    {ListApplicants, listApplicants},
    {Apply, apply},
    {Accept, acceptApplicant},
    {Refuse, refuseApplicant},
    {Leave, leave},
    {Expel, expel},
    {ChangeTitle, changeTitle},
    {Build, build},
    {ListTerritories, listTerritories},
    {DeclareWar, declareWar},
    // clang-format on
};

}  // namespace

void enterHall(int32_t id, Player& player, World& world, Reply& reply) {
    constexpr int32_t kHall = 3001;  // the map: each guild has one of its own
    if (follows(player)) return reply.fail(Jumped, kFollowsTheLeader);
    const std::string obstacle = obstacleOf(partyOf(player, world), [id](const Player& each) {
        return each.guild == id && id != 0 ? "" : "不是这个公会的人。";
    });
    if (!obstacle.empty()) return reply.fail(Jumped, obstacle);
    const pack::Map& hall = world.maps.at(kHall);
    stayAt(hall, hall.entry, Stay::Hall, id, player, world, reply);
}

void enterBattlefield(int32_t id, Player& player, World& world, Reply& reply) {
    const War& war = warFor(id, world);
    if (follows(player)) return reply.fail(Jumped, kFollowsTheLeader);
    if (!war.isOn) return reply.fail(Jumped, "这里现在没有战斗。");
    const std::string obstacle = obstacleOf(partyOf(player, world), [&](const Player& each) {
        return each.guild == player.guild ? obstacleToWar(war, each) : "的公会没有参加这场战斗。";
    });
    if (!obstacle.empty()) return reply.fail(Jumped, obstacle);
    stayAt(world.maps.at(kBattlefield), campOf(player.guild, war, world), Stay::Battlefield, id, player,
           world, reply);
}

void endStay(Player& player, World& world, Reply& reply) {
    if (follows(player)) return reply.fail(Jumped, kFollowsTheLeader);
    // A finger that is held on the way out asks again when the player is there already.
    if (player.stay.kind != Stay::None) {
        const Stay stay = player.stay;
        const pack::Map* map = world.map(stay.map);
        travel(player, map ? *map : world.firstMap(), {stay.x, stay.y}, world);
    }
    reply.succeed(Jumped);
    addWorld(player, world, reply);
}

void clearBattlefields(World& world) {
    constexpr int64_t kTimeToRead = 30'000;  // who has won what
    const auto isLeft = [&](const Player& player) {
        if (player.stay.kind != Stay::Battlefield || player.fight) return false;
        const bool isThere = std::ranges::count(world.territories, player.stay.owner, &Territory::id) > 0;
        if (!isThere) return true;  // resources/territories.txt had it once
        const War& war = warFor(player.stay.owner, world);
        return !war.isOn && std::max(war.end, player.fightShownUntil) + kTimeToRead < now();
    };
    tryForEach(world.accounts.playersWho(isLeft), [&](Player* player) { sendHome(*player, world); });
}

void hearFromResidents(Player& player, World& world) {
    for (const Guild& guild : world.accounts.commons.guilds) {
        if (std::ranges::count(guild.applicants, player.id) == 0) continue;
        const std::vector<Player*> members = membersOf(guild, world);
        if (!members.empty() && !isResident(*members.front())) continue;
        return joinGuild(player, guild, world);
    }
}

void manageGuild(const Request& request, Player& player, World& world, Reply& reply) {
    const auto operation = kOperations.find(request.integer<int32_t>(1));
    if (operation == kOperations.end()) throw Malformed("guilds can't do that");
    operation->second(request, player, world, reply);
}

}  // namespace services
