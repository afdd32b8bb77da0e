/*
 * Looks after where players are and whether they are connected. `travel` moves a whole party: it
 * shows the departure on the old map, places everybody, then shows the arrival and sends the new
 * world to the team mates, while the caller answers the player who asked. `addWorld` writes
 * everything a client needs to draw its map. The regular `beat` drives what happens with time,
 * such as fights and recovery. The session holds the connection, 0 for a lost one, and the clock
 * for recovery.
 */
#include <algorithm>
#include <vector>

#include "services/Expedition.h"
#include "services/Progress.h"
#include "services/Teams.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { LoggedOut = 5, Jumped = 8, Beat = 17, PathFound = 23, WorldUpdate = 104 };

/// With every request, the client sends back the last time stamp that it has got.
int32_t timeStamp() {
    // The clock starts at the first call. The mask keeps the stamp from becoming negative; after
    // 2^31 ms, nearly 25 days, it begins at 0 again.
    static const int64_t start = now();
    return static_cast<int32_t>((now() - start) & INT32_MAX);
}

ByteWriter mapRecord(const Player& player, World& world) {
    Expedition* expedition = player.expedition.get();
    const std::set<int32_t> beaten = expedition ? expedition->beaten[player.map] : std::set<int32_t>();
    ByteWriter out;
    out.integer(expedition ? expedition->dungeon : 0);
    out.byte(levelOfDungeon(player, world));
    out.flag(world.maps.at(player.map).hasDuels);
    out.shortInt(static_cast<int>(beaten.size()));
    for (const int32_t npc : beaten) out.shortInt(npc);
    const bool isBattlefield = player.stay.kind == Stay::Battlefield;
    // Away from a battlefield an empty section is sent, so the record keeps its shape.
    out.section(isBattlefield ? warRecord(warFor(player.stay.owner, world), world) : ByteWriter());
    return out;
}

/// Every 20 seconds, a tenth of the hit points comes back, but not to a player who has none left.
void recover(Player& player, World& world, Session& session, Reply& reply) {
    constexpr int64_t kTime = 20'000;  // ms; food works at once
    // 0 means that the clock hasn't started. The first call starts it and gives nothing yet.
    if (session.restsSince == 0) session.restsSince = now();
    const int64_t tenths = (now() - session.restsSince) / kTime;
    if (tenths == 0) return;
    // The clock moves on by whole periods and not to the present moment, so no time is lost
    // between beats. After 45 s there are two tenths, it moves by 40 s, and 5 s count for the next
    // one.
    session.restsSince += tenths * kTime;

    const auto gain = [&](int32_t all) {
        // A tenth is rounded up, so small totals heal too: of 95 hit points it is 10, and two
        // tenths are 20. The product is 64 bits wide and capped at the total, so a long rest can't
        // overflow.
        return static_cast<int32_t>(std::min<int64_t>(all, (all + 9) / 10 * tenths));
    };
    Player after = player;
    const int32_t all = totalOf(player, world.tables).hitPoints;
    // Somebody with more than his total is left alone; the minimum below would cut him down.
    if (player.hitPoints > 0 && player.hitPoints < all)
        after.hitPoints = std::min(all, player.hitPoints + gain(all));
    // Pets store their wounds instead of hit points, so healing subtracts. Even a pet with no hit
    // points left recovers this way.
    for (Pet& pet : after.pets)
        pet.wounds = std::max(0, pet.wounds - gain(totalOf(pet, player, world.tables).hitPoints));
    become(player, std::move(after), world, reply);
}

}  // namespace

void travel(Player& player, const pack::Map& map, pack::Cell cell, World& world, const Errand& errand) {
    const Party party = partyOf(player, world);
    // This must come before anybody is placed, as the push takes the old map from each player.
    showDeparture(party, world);
    for (Player* each : party) {
        leaveBattle(*each);
        world.place(*each, map, cell);
        // The old expedition and stay are replaced for all members, so nobody keeps those of the
        // map he has left.
        each->expedition = errand.expedition;
        each->stay = errand.stay;
        workOfToday(*each);  // this map is among those seen
    }
    Party visible = party;
    // Members without a connection travel along, but aren't shown. `showArrival` needs at least
    // one player, hence the check for an empty list.
    std::erase_if(visible, [&](const Player* each) { return !world.isConnected(*each); });
    if (!visible.empty()) showArrival(visible, world);
    for (Player* each : party) {
        // The player who asked gets his world in the reply of the request, as `jump` does it.
        if (each == &player) continue;
        Reply news;
        news.succeed(Jumped);
        addWorld(*each, world, news);
        world.tellNewest(*each, news);
    }
}

void addWorld(Player& player, World& world, Reply& reply) {
    // Energy comes first, so that the player's record below has the new amount.
    regainEnergy(player, world);
    ByteWriter& out = reply.add(WorldUpdate);
    out.integer(3);  // both the player and the map are new
    out.section(playerRecord(player, world));
    addList(out, world.connectedOnMap(player),
            [&](const World::Present& other) { return mapPlayerRecord(*other.player, world); });
    addList(out, teamsOnMap(player, world), [&](const Team* team) { return teamRecord(*team, world); });
    out.section(mapRecord(player, world));
    out.longInt(mapIdOnWire(player));
    out.byte(player.x);
    out.byte(player.y);
}

// The session must not be null. He leaves the map alone, as a party of one, while his team stays
// where it is.
void missPlayer(const World::Present& gone, World& world) {
    gone.session->connection = 0;
    gone.session->goneSince = now();
    showDeparture({gone.player}, world);
    tellTeamMates(*gone.player, "掉线了，希望很快就回来。", world);
}

void welcomeBack(Player& player, World& world) {
    // The greeting and the arrival are for somebody who was away. The connection below is taken
    // over in either case.
    if (!world.isConnected(player)) {
        tellTeamMates(player, "回来啦！", world);
        showArrival({&player}, world);
    }
    if (Session* session = world.playerInTheGame(player.id).session) session->connection = world.connection;
}

/// A player can't leave a fight by logging out: it goes on as if he had lost the connection.
void logOut(const Request& request, Player& player, World& world, Reply& reply) {
    Session* session = world.session(request);
    // In a fight he keeps his team, his place and an open session, and is merely marked as gone.
    // The client gets the same success in both cases.
    if (!player.fight) {
        leaveTeam(player, world);
        returnToEntrance(player, world);
        session->isOver = true;
    }
    missPlayer({&player, session}, world);
    reply.succeed(LoggedOut);
}

void beat(const Request& request, Player& player, World& world, Reply& reply) {
    Session& session = *world.session(request);
    // The copy of the pointer keeps the fight alive during the call, even if the player's own
    // pointer is cleared when it ends.
    if (const std::shared_ptr<Fight> fight = player.fight)
        playWhenDecided(fight, world);
    else
        recover(player, world, session, reply);
    hearFromResidents(player, world);
    waitForGift(player, session);
    ByteWriter& out = reply.succeed(Beat);
    out.text("");
    out.integer(timeStamp());
}

/// The client doesn't wait for an answer to its steps.
void move(const Request& request, Player& player, World& world, Reply&) {
    const auto map = request.integer<int64_t>(1);
    const pack::Cell cell{request.integer<int16_t>(2), request.integer<int16_t>(3)};
    if (map != mapIdOnWire(player)) return;  // its last step before a jump
    // The map must be compared first: a late step belongs to the old map, and its cell may be
    // blocked on the new one.
    if (!world.map(player.map)->isFree(cell)) throw Malformed("nobody can stand there");
    player.x = cell.x;
    player.y = cell.y;
    if (!follows(player)) showStep(player, world);  // a follower's step would move the whole team
}

void jump(const Request& request, Player& player, World& world, Reply& reply) {
    enum Kind {
        OnFoot = 0,
        IntoDungeon = 1,
        OutOfDungeon = 2,
        IntoHall = 3,
        ThroughTheAir = 4,
        OntoBattlefield = 11,
        OffBattlefield = 12
    };
    const auto kind = request.integer<int32_t>(1);
    if (kind == IntoDungeon) return enterDungeon(request.integer<int32_t>(2), player, world, reply);
    if (kind == OutOfDungeon) return leaveDungeon(player, world, reply);
    if (kind == IntoHall) return enterHall(request.integer<int32_t>(2), player, world, reply);
    if (kind == OntoBattlefield) return enterBattlefield(request.integer<int32_t>(2), player, world, reply);
    if (kind == OffBattlefield) return endStay(player, world, reply);
    // Any other kind is ignored without an answer.
    if (kind != OnFoot && kind != ThroughTheAir) return;
    // This value stands in the place of a map id, so it must be caught before the map is looked
    // up.
    if (request.integer<int32_t>(2) == pack::outOfTheHall) return endStay(player, world, reply);
    const pack::Map* map = world.map(request.integer<int32_t>(2));
    const pack::Cell cell{request.integer<int16_t>(3), request.integer<int16_t>(4)};

    // A finger that is held on a way out asks again when the player is there already.
    const bool isNear = map && (map->id == player.map || world.ways.lead(player.map, map->id));
    const bool isInOpenWorld = map && map->area != 0;
    // A map that wasn't found fails here as well, since it isn't in the open world. Below this
    // line `map` is never null.
    if (!isInOpenWorld || (kind == OnFoot && !isNear)) return reply.fail(Jumped, "那边还没有路。");
    if (follows(player)) return reply.fail(Jumped, kFollowsTheLeader);
    // The members of the party are judged, not just the one who asks. On foot there is no
    // obstacle; through the air a member needs the right to fly and the level of the map.
    const std::string obstacle = obstacleOf(partyOf(player, world), [&](const Player& each) {
        const bool canFly = granted("jumpMap", each, world.tables) != 0;
        if (kind == ThroughTheAir && !canFly) return "不是VIP，不能传送。";
        return kind == ThroughTheAir && each.level < map->level ? "还太小，去不了那里。" : "";
    });
    if (!obstacle.empty()) return reply.fail(Jumped, obstacle);
    travel(player, *map, cell, world);
    reply.succeed(Jumped);
    addWorld(player, world, reply);
}

/// The maps on the way, the first and the last included; none when there is no way.
void findPath(const Request& request, Player&, World& world, Reply& reply) {
    const std::vector<int32_t> route =
        world.ways.route(request.integer<int32_t>(1), request.integer<int32_t>(2));
    ByteWriter& out = reply.succeed(PathFound);
    out.text("");
    out.shortInt(static_cast<int>(route.size()));
    for (const int32_t map : route) out.integer(map);
}

void showWorld(const Request&, Player& player, World& world, Reply& reply) {
    addWorld(player, world, reply);
}

}  // namespace services
