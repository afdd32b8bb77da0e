#include <algorithm>
#include <utility>

#include "services/Expedition.h"
#include "services/Pets.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/Teams.h"
#include "services/fights/FightRecords.h"
#include "services/fights/Muster.h"
#include "services/fights/Spoils.h"
#include "services/parts/DaysWork.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId {
    BattleStarted = 13,
    PlanTaken = 14,
    Challenged = 20,
    WokenUp = 22,
    RoundPlayed = 109,
    BattleEnded = 110
};

constexpr int64_t kSecond = 1000;

/// The id of the NPC whom the player wants to fight. `npc` is his place among the NPCs of the map; on a
/// battlefield, it is his id. 0 when there is nobody to fight.
int32_t findOpponent(int32_t npc, const Player& player, World& world) {
    if (player.stay.kind == Stay::Battlefield)
        return isEnemy(npc, player, warFor(player.stay.owner, world)) ? npc : 0;
    const std::vector<pack::Map::PlacedNpc>& npcs = world.map(player.map)->npcs;
    if (npc < 0 || static_cast<size_t>(npc) >= npcs.size()) return 0;
    const bool isBeaten = player.expedition && player.expedition->beaten[player.map].contains(npc);
    return isBeaten ? 0 : npcs[static_cast<size_t>(npc)].id;
}

/// The group of monsters that the request names. Null when its NPC doesn't fight with this group.
const pack::MonsterGroup* findGroup(const Request& request, const Player& player, World& world) {
    const auto group = world.groups.find(request.integer<int32_t>(2));
    if (group == world.groups.end()) return nullptr;
    const auto fights =
        world.npcs.outcomes.fights.find(findOpponent(request.integer<int32_t>(3), player, world));
    const bool wantsThis =
        fights != world.npcs.outcomes.fights.end() && fights->second.contains(group->first);
    return wantsThis ? &group->second : nullptr;
}

/// Reads a number from a player's plan for the round. The highest byte comes first.
int32_t numberIn(const std::string& plan, size_t from, size_t width) {
    if (plan.size() < from + width) throw Malformed("a plan ends too early");
    uint32_t number = 0;
    for (size_t i = from; i < from + width; i++) number = number << 8 | static_cast<uint8_t>(plan[i]);
    return static_cast<int32_t>(number);
}

Command readCatch(const std::string& plan, const Player& player) {
    constexpr std::pair<int32_t, int32_t> kNets[] = {{50598, 4500}, {50599, 7000}};  // each with its strength
    const int32_t item = numberIn(plan, 4, 4);
    const auto* net = std::ranges::find(kNets, item, [](const auto& entry) { return entry.first; });
    if (net == std::end(kNets) || countInBag(player, item) == 0)
        return {.deed = Deed::Nothing, .excuse = "没有网了。"};
    if (player.pets.size() >= static_cast<size_t>(player.maxPets))
        return {.deed = Deed::Nothing, .excuse = kNoRoomForPets};
    return {.deed = Deed::Catch, .target = numberIn(plan, 1, 1), .id = item, .strengthOfNet = net->second};
}

/// A plan with anything that the menus of fights don't offer becomes a plain blow.
Command readPlan(const std::string& plan, const Player& player) {
    if (plan.empty()) return {};
    const auto deed = static_cast<Deed>(numberIn(plan, 0, 1));
    switch (deed) {
        case Deed::Blow:
            return {.target = numberIn(plan, 1, 1)};
        case Deed::Skill:
            return {.deed = deed, .target = numberIn(plan, 1, 1), .id = numberIn(plan, 2, 4)};
        case Deed::Defence:
            return {.deed = deed};
        case Deed::Catch:
            return readCatch(plan, player);
        case Deed::PetSwitch:
            return {.deed = deed, .id = numberIn(plan, 1, 4)};
        default:
            return {};
    }
}

int32_t skillUsed(const Fight& fight, int place, int round) {
    const auto fighter = fight.field.find(place);
    return fighter == fight.field.end() ? 0 : fighter->second.usedIn(round);
}

/// Takes the net from the player, whether it has caught a pet or not. A player who has no such net any more,
/// as he has sold it since he planned the throw, catches nobody.
void takeCaught(const std::vector<Turn>& turns, int32_t net, Player& player, World& world, Reply& reply) {
    const int place = player.fight->placeOf(player.id);
    const auto thrown = std::ranges::find_if(
        turns, [place](const Turn& turn) { return turn.actor == place && turn.deed == Deed::Catch; });
    if (thrown == turns.end()) return;
    Player after = player;
    if (!exchange(after, {{.id = net, .count = 1}}, {}, world)) return;
    if (thrown->succeeded) {
        const Fighter& caught = player.fight->field.at(thrown->target);
        takeIn(after, newPet(caught.pet, caught.level, world.tables), world);
    }
    become(player, std::move(after), world, reply);
}

/// How long the client shows the last round, and how the fight has ended.
int64_t durationOf(const std::vector<Turn>& turns) {
    constexpr int64_t kBannerAndFade = 3000, kTurn = 1200, kWords = 1000;
    int64_t duration = kBannerAndFade;
    for (const Turn& turn : turns) duration += turn.words.empty() ? kTurn : kTurn + kWords;
    return duration;
}

bool hasWon(const Player& player, const Fight& fight) {
    return fight.result() == (sideOf(fight.placeOf(player.id)) == 1 ? Fight::Side1Won : Fight::Side2Won);
}

/// Shows what the player has won only when he has seen the fight to its end. Otherwise he would know too
/// early how it ends.
void announceGains(const Gains& gains, bool hasNewLevel, const Player& player, World& world) {
    constexpr int64_t kTimeToRead = 2 * kSecond;
    const int64_t untilTheEnd = player.fightShownUntil - now();
    std::vector<Push>& pushes = world.playerInTheGame(player.id).session->pushes;
    Reply words;
    if (const std::string text = textOf(gains, world.tables); !text.empty()) words.addMessage(text);
    for (ByteWriter& control : words.takeControls()) pushes.push_back({std::move(control), untilTheEnd});
    if (hasNewLevel) pushes.push_back({newLevelBanner(player), untilTheEnd + kTimeToRead});
}

/// Each player gets his own rewards. They come together with the result, as the story may need them to go on.
void finish(Player& player, World& world, Reply& reply) {
    const std::shared_ptr<Fight> fight = player.fight;
    Player after = player;
    after.lastFight = std::exchange(after.fight, nullptr);
    after.fightShownUntil = fight->shownUntil;
    keepWounds(after, *fight);
    limitHitPoints(after, world.tables);  // armour or a blessing may be gone since the fight began
    Gains gains;
    if (hasWon(player, *fight) && !fight->isDuel) {
        gains = spoilsOf(*fight, world.tables, roll);
        takeSpoils(after, gains, world);
        teachPets(after, *fight, gains.experience, world);
        countBeaten(after, *fight, world);
        workOfToday(after).fightsWon++;
        if (after.expedition && fight->npc >= 0) beatGuard(fight->npc, fight->group, after, world, reply);
    }
    showResult(fight->result(), gains, reply);
    const bool hasNewLevel = after.level > player.level;
    become(player, std::move(after), world, reply);
    announceGains(gains, hasNewLevel, player, world);
}

// ---- Fights of several players

/// The players who haven't left the fight.
std::vector<World::Present> playersIn(const Fight& fight, World& world) {
    std::vector<World::Present> players;
    for (const auto& [place, fighter] : fight.field) {
        if (fighter.kind != Fighter::OfPlayer) continue;
        const World::Present present = world.playerInTheGame(fighter.id);
        if (present.player && present.player->fight.get() == &fight) players.push_back(present);
    }
    return players;
}

void begin(Fight fight, const Party& party, World& world) {
    constexpr int64_t kOpening = 3 * kSecond;
    const auto shared = std::make_shared<Fight>(std::move(fight));
    shared->id = randomId();
    shared->shownUntil = now() + kOpening;
    for (Player* player : party) {
        player->fight = shared;
        showBattle(*player, world);
    }
}

/// Why the party can't fight now. Empty when it can.
std::string obstacleToFight(const Party& party) {
    return obstacleOf(party, [](const Player& player) {
        if (player.fight) return kIsFighting;
        return player.hitPoints > 0 ? "" : "得先歇一会儿，站稳了再说。";
    });
}

/// Whether the player or his pet still stands. Other players only watch.
bool canDecide(const Player& player, const Fight& fight) {
    const int place = fight.placeOf(player.id);
    return fight.stands(place) || fight.stands(placeOfPet(place));
}

/// The players for whom the next round waits.
std::vector<World::Present> undecided(const Fight& fight, World& world) {
    std::vector<World::Present> players = playersIn(fight, world);
    std::erase_if(players, [&](const World::Present& each) {
        return fight.decided.contains(each.player->id) || each.session->connection == 0 ||
               !canDecide(*each.player, fight);
    });
    return players;
}

bool isDecided(const Fight& fight, World& world) {
    constexpr int64_t kPatience = 25 * kSecond;  // the clients' clock stops at 20
    const std::vector<World::Present> players = playersIn(fight, world);
    // A player who fights alone may think as long as he likes.
    if (players.size() == 1) return fight.decided.contains(players.front().player->id);
    const int64_t time = now();
    if (time > fight.shownUntil + kPatience) return true;
    if (fight.decided.empty() && time < fight.shownUntil) return false;
    return undecided(fight, world).empty();
}

std::string namesOf(const std::vector<World::Present>& players) {
    std::string names;
    for (const World::Present& each : players) names += (names.empty() ? "" : "、") + each.player->name;
    return names;
}

/// The places of the new fighters whom this player's client doesn't know yet: the next wave, and the pets
/// that other players have switched in.
std::vector<int> newcomersFor(const Player& player, const std::vector<Turn>& turns, std::vector<int> wave) {
    const int place = player.fight->placeOf(player.id);
    for (const Turn& turn : turns)
        if (turn.deed == Deed::PetSwitch && turn.succeeded && turn.actor != place)
            wave.push_back(turn.target);
    return wave;
}

void playNextRound(Fight& fight, World& world) {
    const int round = fight.round;
    const Commands commands = std::exchange(fight.commands, {});
    fight.decided.clear();
    const std::vector<Turn> turns = playRound(fight, commands, roll);
    fight.shownUntil = now() + durationOf(turns);

    const std::vector<World::Present> players = playersIn(fight, world);
    for (const World::Present& present : players) {
        const int place = fight.placeOf(present.player->id);
        if (fight.group == kWorldBoss) countDamage(*present.player, turns);
        Reply news;
        ByteWriter& out = news.succeed(PlanTaken);
        out.text("");
        out.integer(skillUsed(fight, place, round));
        out.integer(skillUsed(fight, placeOfPet(place), round));
        showRound(fight, turns, news);
        if (const auto command = commands.find(place); command != commands.end())
            takeCaught(turns, command->second.id, *present.player, world, news);
        world.tell(*present.player, news);
    }
    const std::vector<int> wave = bringNextWave(fight);
    for (const World::Present& present : players) {
        Reply news;
        const std::vector<int> newcomers = newcomersFor(*present.player, turns, wave);
        if (!newcomers.empty()) showWave(fight, newcomers, news);
        if (fight.result() != Fight::GoesOn) finish(*present.player, world, news);
        world.tell(*present.player, news);
    }
    scoreFight(fight, world);
}

/// The same for an attack, where the other side isn't asked. Players who still watch the end of their last
/// fight can't be attacked. Clients then wait three seconds before they attack again.
std::string obstacleToAttack(const Party& party) {
    const std::string obstacle = obstacleToFight(party);
    return !obstacle.empty() ? obstacle : obstacleOf(party, [](const Player& player) {
        return now() < player.fightShownUntil ? "刚打完一场，还没喘过气来。" : "";
    });
}

/// Attacks an enemy in a war, without asking him. The client of a follower asks for this, too, but only the
/// leader's request begins the fight.
///
/// Clients ask every three seconds while the player stands beside somebody of another guild, also after the
/// war and for friends. So a refusal because the two aren't enemies has no text.
void attack(int32_t id, Player& player, World& world, Reply& reply) {
    const World::Present other = world.neighbour(player, id);
    if (!other.player || !areEnemies(player, *other.player, world)) return reply.fail(BattleStarted, "");
    if (follows(player)) return;
    Player& leader =
        follows(*other.player) ? *world.accounts.player(other.player->team->leader) : *other.player;
    const Party attackers = partyOf(player, world), attacked = partyOf(leader, world);
    Party all = attackers;
    all.insert(all.end(), attacked.begin(), attacked.end());
    if (const std::string obstacle = obstacleToAttack(all); !obstacle.empty())
        return reply.fail(BattleStarted, obstacle);
    begin(muster(attackers, attacked, world), all, world);
    reply.succeed(BattleStarted).text("");
}

/// The player's plan comes too late: the fight has ended while he was thinking, or had no connection.
void showEndAgain(const Player& player, Reply& reply) {
    if (reply.holds(BattleEnded)) return;
    showResult(player.lastFight ? player.lastFight->result() : Fight::TimeOver, {}, reply);
}

}  // namespace

void startBattle(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int32_t kAgainstMonsters = 0;
    if (player.fight) return showBattle(player, world);
    if (request.integer<int32_t>(1) != kAgainstMonsters)
        return attack(request.integer<int32_t>(2), player, world, reply);
    const pack::MonsterGroup* group = findGroup(request, player, world);
    const std::string obstacle =
        group ? fightMonsters(*group, player, world, request.integer<int32_t>(3)) : "对手已经走远了。";
    if (!obstacle.empty()) return reply.fail(BattleStarted, obstacle);
    reply.succeed(BattleStarted).text("");
}

std::string fightMonsters(const pack::MonsterGroup& group, Player& player, World& world, int32_t npc) {
    if (follows(player)) return kFollowsTheLeader;
    const Party party = partyOf(player, world);
    if (std::string obstacle = obstacleToFight(party); !obstacle.empty()) return obstacle;
    Fight fight = muster(party, group, world);
    fight.npc = npc;
    begin(std::move(fight), party, world);
    return "";
}

void challenge(const Request& request, Player& player, World& world, Reply& reply) {
    enum Operation { Ask = 1, Accept = 2 };
    const auto operation = request.integer<int32_t>(1);
    if (operation != Ask && operation != Accept) throw Malformed("one asks for a duel, or accepts it");
    const World::Present other = world.neighbour(player, request.integer<int32_t>(2));
    const bool isAsked = operation == Ask || takeQuestion(Question::Duel, request.integer<int32_t>(2),
                                                          *world.playerInTheGame(player.id).session);
    if (!isAsked) return reply.fail(Challenged, kIsOver);
    if (!other.player) return reply.fail(Challenged, kIsGone);
    if (player.team && player.team == other.player->team)
        return reply.fail(Challenged, "你们是队友，不能切磋。");
    if (player.stay.kind == Stay::Battlefield)
        return reply.fail(Challenged, "战场上不切磋，点一下敌方的人就开打。");
    if (!world.map(player.map)->hasDuels) return reply.fail(Challenged, "这里不能切磋。");
    if (follows(player) || follows(*other.player)) return reply.fail(Challenged, "切磋要由队长来约。");

    const Party challengers = partyOf(*other.player, world);
    const Party challenged = partyOf(player, world);
    Party all = challenged;
    all.insert(all.end(), challengers.begin(), challengers.end());
    if (const std::string obstacle = obstacleToFight(all); !obstacle.empty())
        return reply.fail(Challenged, obstacle);
    reply.succeed(Challenged).text("");
    if (operation == Ask) {
        reply.addMessage("切磋的邀请发出去了，等对方答应吧。");
        return ask(Question::Duel, player, other);
    }
    begin(muster(challengers, challenged, world), all, world);
}

void planRound(const Request& request, Player& player, World& world, Reply& reply) {
    const std::shared_ptr<Fight> fight = player.fight;
    if (!fight) return showEndAgain(player, reply);
    if (request.integer<int32_t>(1) != fight->round) {
        if (!reply.holds(RoundPlayed)) showBattle(player, world);
        return;
    }
    Command own = readPlan(request.hexBytes(2), player);
    Command pets = readPlan(request.hexBytes(3), player);
    const int place = fight->placeOf(player.id);
    fight->commands[place] = std::move(own);
    if (pets.deed != Deed::Catch && pets.deed != Deed::PetSwitch)
        fight->commands[placeOfPet(place)] = std::move(pets);
    fight->decided.insert(player.id);
    playWhenDecided(fight, world);
    const bool waits = fight->decided.contains(player.id);
    if (waits) reply.addMessage("在等" + namesOf(undecided(*fight, world)) + "出招。");
}

void playWhenDecided(const std::shared_ptr<Fight>& fight, World& world) {
    if (isDecided(*fight, world)) playNextRound(*fight, world);
}

void showBattle(const Player& player, World& world) {
    world.playerInTheGame(player.id).session->restsSince = 0;
    Reply news;
    showFight(*player.fight, player.id, news);
    world.tell(player, news);
}

void leaveBattle(Player& player) {
    if (!player.fight) return;
    keepWounds(player, *player.fight);
    player.fight = nullptr;
    player.lastFight = nullptr;
}

void wakeUp(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int32_t kInTown = 2;
    if (request.integer<int32_t>(1) == kInTown) {
        if (follows(player)) return reply.fail(WokenUp, kFollowsTheLeader);
        const pack::Map* own = world.map(player.rebornMap);
        const pack::Map& town = own ? *own : world.firstMap();
        travel(player, town, town.entry, world);
        reply.succeed(WokenUp).text("你回来啦！");
        return addWorld(player, world, reply);
    }
    if (player.hitPoints > 0) throw Malformed("who stands needn't wake up");
    Player& leader = follows(player) ? *world.accounts.player(player.team->leader) : player;
    const bool allAreDown =
        std::ranges::none_of(partyOf(leader, world), [](const Player* each) { return each->hitPoints > 0; });
    Player after = player;
    after.hitPoints = totalOf(player, world.tables).hitPoints;
    become(player, std::move(after), world, reply);
    reply.succeed(WokenUp).text("醒啦？有人给你盖了条毯子。");
    if (!player.expedition || !allAreDown) return;
    returnToEntrance(leader, world);
    Reply news;
    addWorld(leader, world, news);
    world.tell(leader, news);
}

}  // namespace services
