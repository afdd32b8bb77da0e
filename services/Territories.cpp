/*
 * Reads the territories from a text file and runs the wars for them. Each territory has at most
 * one War in the commons: warFor creates it when first asked, and beginWar overwrites it for the
 * next round. Fights bring points through scoreFight, and a war ends there by points or in endWars
 * by time; both ways lead to endWar, which settles the holder and the gains. Whether somebody
 * takes part is decided in obstacleToWar, on which the checks for guards, enemies and points rest.
 */
#include "services/Territories.h"

#include <algorithm>
#include <stdexcept>

#include "services/Guilds.h"
#include "services/Horn.h"
#include "services/Progress.h"
#include "services/Records.h"
#include "services/Reply.h"
#include "services/TryForEach.h"
#include "services/World.h"
#include "services/fights/Fight.h"
#include "services/fights/Muster.h"
#include "tools/pack/Source.h"

using pack::SourceBlock;
using pack::SourceLine;

namespace services {

namespace {

// A scored fight brings 50 points, so four of them are enough.
constexpr int kPointsToWin = 200;

/// Those who stand on one side, by their numbers. The last one carries the flag.
struct Guards {
    // Both ends belong to the side: 9001 to 9007 are seven guards.
    int32_t first;
    int32_t last;

    bool contain(int32_t npc) const { return npc >= first && npc <= last; }
};
// campOf looks for the last number of each range on the map, so a change here moves the camps too.
constexpr Guards kDefenders{9001, 9007}, kAttackers{9051, 9057};

int readAmount(const char* goods, SourceLine& line) {
    const int amount = line.integer("how much", 0, INT32_MAX);
    // The comma is part of the expected word: "400 stone, 400 wood, 20 diamonds" is read as three
    // such pairs.
    line.expect(goods);
    return amount;
}

Territory readTerritory(SourceLine heading, std::vector<SourceBlock> properties) {
    // The initializers run in the order in which they are written, so the number is taken from the
    // line before the rest becomes the name.
    Territory territory{.id = heading.integer("the number of a territory", 1, INT32_MAX),
                        .name = heading.rest("a name")};
    // Properties may come in any order, and one that is missing keeps its default. A word that no
    // branch accepts ends up in the last one, which insists on "held by guild".
    for (auto& [line, inner] : properties) {
        if (line.accept("icon")) {
            territory.icon = line.integer("a picture", 1, INT32_MAX);
        } else if (line.accept("tells")) {
            territory.info = line.rest("what players read");
        } else if (line.accept("liveness")) {
            territory.liveness = line.integer("how lively a guild must be", 0, INT32_MAX);
        } else if (line.accept("level")) {
            territory.level = line.integer("a level", 1, 10);
        } else if (line.accept("gives")) {
            territory.stone = readAmount("stone,", line);
            territory.wood = readAmount("wood,", line);
            territory.diamonds = readAmount("diamonds", line);
        } else {
            line.expect("held by guild");
            territory.firstHolder = line.integer("the number of a guild", 1, INT32_MAX);
        }
        line.end();
    }
    return territory;
}

/// To all who are on the battlefield.
void tellFighters(const War& war, const ByteWriter& control, World& world) {
    for (const Player* player : world.accounts.playersWho([&](const Player& each) {
             // Each territory has its own copy of the battlefield. There, stay.owner is the
             // territory's number, which keeps the wars apart.
             return each.stay.kind == Stay::Battlefield && each.stay.owner == war.territory;
         })) {
        Reply news;
        news.add(control);
        world.tell(*player, news);
    }
}

// The start that the war pushes share. The caller appends the fields of the operation.
ByteWriter push(int id, int operation) {
    ByteWriter out;
    out.shortInt(id);
    out.byte(operation);
    return out;
}

constexpr int kWarPush = 146;

void tellPoints(const War& war, World& world) {
    constexpr int kPoints = 1;
    ByteWriter out = push(kWarPush, kPoints);
    // These are the totals, not what was just won.
    out.integer(war.defenderPoints);
    out.integer(war.attackerPoints);
    tellFighters(war, out, world);
}

void hideGuard(int32_t npc, const War& war, World& world) {
    constexpr int kNpcChanged = 134, kNoIndex = 0, kHidden = 2;
    ByteWriter out;
    out.shortInt(kNpcChanged);
    out.shortInt(kNoIndex);
    out.byte(kHidden);
    out.integer(npc);
    // Reaches only those who are there now. Who arrives later learns from warRecord which guards
    // still stand.
    tellFighters(war, out, world);
}

const Territory& territoryWith(int32_t id, const World& world) {
    const auto territory = std::ranges::find(world.territories, id, &Territory::id);
    if (territory == world.territories.end()) throw std::out_of_range("there is no such territory");
    return *territory;
}

/// Who defends wins when both have as many points.
void endWar(War& war, World& world) {
    constexpr int kResult = 2;
    // From here on fightsIn is false for everybody, so further fights bring no points.
    war.isOn = false;
    war.end = std::min(war.end, now());  // enough points end it early
    const Territory& territory = territoryWith(war.territory, world);
    // At 100 to 100 the defender wins, as the attacker needs more.
    const bool isTaken = war.attackerPoints > war.defenderPoints;
    const int32_t winner = isTaken ? war.attacker : war.defender;
    // Stays 0 if the winner's guild isn't found, be it that nobody held the territory or that the
    // guild is gone. Then nobody earns anything.
    war.holder = 0;
    if (Guild* guild = findGuild(winner, world)) {
        war.holder = winner;
        earn(guild->stone, territory.stone);
        earn(guild->wood, territory.wood);
        earn(guild->diamonds, territory.diamonds);
    }

    ByteWriter out = push(kWarPush, kResult);
    out.integer(winner);
    out.integer(territory.stone);
    out.integer(territory.wood);
    out.integer(territory.diamonds);
    tellFighters(war, out, world);
    // Uses the names kept in the war, so they are there even if a guild no longer is.
    blowHorn((isTaken ? war.attackerName + "占领了" : war.defenderName + "守住了") + territory.name + "！",
             world);
}

}  // namespace

std::vector<Territory> readTerritories(const std::filesystem::path& file) {
    std::vector<Territory> territories;
    for (auto& [line, properties] : pack::readBlocks(file)) {
        line.expect("territory");
        territories.push_back(readTerritory(line, properties));
    }
    return territories;
}

War& warFor(int32_t id, World& world) {
    std::vector<War>& wars = world.accounts.commons.wars;
    // The search comes first, so a territory never gets a second war.
    const auto known = std::ranges::find(wars, id, &War::territory);
    if (known != wars.end()) return *known;
    // A territory without a war gets one that isn't on, just to record the first holder. An
    // unknown id throws before anything is added. Adding can move the list, so don't keep a
    // reference from an earlier call across this one.
    return wars.emplace_back(War{.territory = id, .holder = territoryWith(id, world).firstHolder});
}

void beginWar(const Territory& territory, const Guild& attacker, World& world) {
    constexpr int64_t kDuration = 10 * 60'000;
    War& war = warFor(territory.id, world);
    const Guild* defender = findGuild(war.holder, world);
    // Replaces the whole war: points, beaten guards and latecomers aren't named here and so start
    // afresh. The old holder is still read correctly, because the new value is complete before it
    // is assigned.
    war = {.territory = territory.id,
           .holder = war.holder,
           .defender = defender ? defender->id : 0,
           .defenderName = defender ? defender->name : "田里的稻草人",
           .attacker = attacker.id,
           .attackerName = attacker.name,
           .isOn = true,
           .end = now() + kDuration};
    blowHorn(war.attackerName + "向" + war.defenderName + "宣战了，要争" + territory.name + "！", world);
}

void endWars(World& world) {
    tryForEach(world.accounts.commons.wars, [&](War& war) {
        // Without isOn, a finished war would be settled, and its gains paid, again at each call.
        if (war.isOn && war.end <= now()) endWar(war, world);
    });
}

/// Before the one who carries its flag.
pack::Cell campOf(int32_t guild, const War& war, const World& world) {
    const pack::Map& map = world.maps.at(kBattlefield);
    // Any guild but the defender is sent to the attackers' side.
    const int32_t bearer = guild == war.defender ? kDefenders.last : kAttackers.last;
    const auto npc = std::ranges::find(map.npcs, bearer, &pack::Map::PlacedNpc::id);
    if (npc == map.npcs.end()) return map.entry;
    // Three cells further along y: a bearer at (10, 20) gives (10, 23). Without a bearer on the
    // map, its entry serves instead.
    return {npc->cell.x, npc->cell.y + 3};
}

std::string obstacleToWar(const War& war, const Player& player) {
    // Guild 0 means none, and so does a defender of 0. Without the first test, players without a
    // guild would defend a territory that nobody holds.
    const bool belongs = player.guild != 0 && (player.guild == war.defender || player.guild == war.attacker);
    if (!war.isOn || !belongs) return "的公会没有参加这场战斗。";
    const bool isLate = std::ranges::count(war.latecomers, player.id) > 0;
    return isLate ? "入会时这场战斗已经打响了，等下一场吧。" : "";
}

bool fightsIn(const War& war, const Player& player) {
    return obstacleToWar(war, player).empty();
}

void keepOutOfWars(const Player& newMember, World& world) {
    // The player must already have his new guild, as fightsIn compares it. Once he is on the list,
    // fightsIn is false, so a second call doesn't add him again.
    for (War& war : world.accounts.commons.wars)
        if (fightsIn(war, newMember)) war.latecomers.push_back(newMember.id);
}

bool isEnemy(int32_t guard, const Player& player, const War& war) {
    // Somebody from neither guild gets the defenders here, but fightsIn rules him out below.
    const Guards& enemies = player.guild == war.defender ? kAttackers : kDefenders;
    return fightsIn(war, player) && enemies.contain(guard) && std::ranges::count(war.beaten, guard) == 0;
}

bool areEnemies(const Player& player, const Player& other, World& world) {
    if (player.stay.kind != Stay::Battlefield || mapIdOnWire(player) != mapIdOnWire(other)) return false;
    // The first test matters: two players without a team both have a null pointer and would pass
    // for team mates.
    if (player.team && player.team == other.team) return false;
    const War& war = warFor(player.stay.owner, world);
    return fightsIn(war, player) && fightsIn(war, other) && player.guild != other.guild;
}

void scoreFight(const Fight& fight, World& world) {
    constexpr int kPoints = 50;
    const Fight::Result result = fight.result();
    // Fights without a winner bring no points.
    if (result != Fight::Side1Won && result != Fight::Side2Won) return;
    // The leader stands for his whole party: his guild decides which side the result counts for.
    const Player* leader = world.accounts.player(fight.field.at(kPlaceOfPlayer).id);
    if (!leader || leader->stay.kind != Stay::Battlefield) return;
    War& war = warFor(leader->stay.owner, world);
    if (!fightsIn(war, *leader)) return;

    const bool hasWon = result == Fight::Side2Won;  // he stands there
    const bool isGuardGone = !fight.isDuel && std::ranges::count(war.beaten, fight.npc) > 0;
    // Only a win is dropped. Who loses to a guard that was beaten meanwhile still gives the other
    // side its points.
    if (hasWon && isGuardGone) return;  // somebody else of his side has beaten him meanwhile
    // A win counts for the leader's own side, a loss for the other one. An attacker who loses
    // gives false == false, so the defenders get the 50 points.
    const bool isDefender = leader->guild == war.defender;
    (hasWon == isDefender ? war.defenderPoints : war.attackerPoints) += kPoints;
    // A duel has no guard to remove, so it can bring points again and again.
    if (hasWon && !fight.isDuel) {
        war.beaten.push_back(fight.npc);
        hideGuard(fight.npc, war, world);
    }
    // Comes before endWar, so that clients have the final points when the result arrives.
    tellPoints(war, world);
    if (std::max(war.defenderPoints, war.attackerPoints) >= kPointsToWin) endWar(war, world);
}

// ---- What clients read

ByteWriter territoryRecord(const Territory& territory, World& world) {
    // This may add a war for a territory that had none, which is why the world isn't const here.
    const War& war = warFor(territory.id, world);
    const Guild* holder = findGuild(war.holder, world);
    ByteWriter out;
    out.integer(territory.id);
    out.integer(territory.icon);
    out.text(territory.name);
    out.text(territory.info);
    out.integer(territory.liveness);
    out.byte(territory.level);
    out.integer(territory.stone);
    out.integer(territory.wood);
    out.integer(territory.diamonds);
    out.text(holder ? holder->name : "");
    // An empty name here means that no war is on.
    out.text(war.isOn ? war.attackerName : "");
    return out;
}

ByteWriter warRecord(const War& war, const World& world) {
    std::vector<int32_t> standing;
    // Goes through all that the map places there, and leaves out those beaten in this war.
    for (const pack::Map::PlacedNpc& npc : world.maps.at(kBattlefield).npcs)
        if (std::ranges::count(war.beaten, npc.id) == 0) standing.push_back(npc.id);
    ByteWriter out;
    out.integer(war.defender);
    out.integer(war.attacker);
    out.text(war.defenderName);
    out.text(war.attackerName);
    out.integer(war.defenderPoints);
    out.integer(war.attackerPoints);
    addNumbers(out, standing);
    // The moment at which the war ends, not the time that is left.
    out.longInt(war.end);
    return out;
}

}  // namespace services
