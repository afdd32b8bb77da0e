#include <algorithm>
#include <utility>

#include "services/Pets.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/Teams.h"
#include "services/fights/FightRecords.h"
#include "services/fights/Muster.h"
#include "services/fights/Spoils.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId {
    BattleStarted = 13,
    PlanTaken = 14,
    Challenged = 20,
    WokenUp = 22,
    BattleEnded = 110,
    Message = 132
};

constexpr int64_t kSecond = 1000;

constexpr const char* kNoDuels = "切磋要先组队，现在还不行。";

int roll(int sides) {
    return static_cast<int>(randombytes_uniform(static_cast<uint32_t>(sides)));
}

/// The group of monsters that an NPC on the player's map wants to fight with. Null when it doesn't.
const pack::MonsterGroup* findGroup(const Request& request, const Player& player, const World& world) {
    const auto group = world.groups.find(request.integer<int32_t>(2));
    const auto index = request.integer<size_t>(3);
    const std::vector<pack::Map::PlacedNpc>& npcs = world.map(player.map)->npcs;
    if (group == world.groups.end() || index >= npcs.size()) return nullptr;
    const auto fights = world.npcs.outcomes.fights.find(npcs[index].id);
    const bool wantsThis =
        fights != world.npcs.outcomes.fights.end() && fights->second.contains(group->first);
    return wantsThis ? &group->second : nullptr;
}

/// A plan is a few bytes, the highest of a number first.
int32_t numberIn(const std::string& plan, size_t from, size_t width) {
    if (plan.size() < from + width) throw Malformed("a plan ends too early");
    uint32_t number = 0;
    for (size_t i = from; i < from + width; i++) number = number << 8 | static_cast<uint8_t>(plan[i]);
    return static_cast<int32_t>(number);
}

Command readCatch(const std::string& plan, const Player& player) {
    constexpr std::pair<int32_t, int32_t> kNets[] = {{50598, 2500}, {50599, 4500}};  // each with its strength
    const int32_t item = numberIn(plan, 4, 4);
    const auto* net = std::ranges::find(kNets, item, [](const auto& entry) { return entry.first; });
    if (net == std::end(kNets) || countInBag(player, item) == 0)
        return {.deed = Deed::Nothing, .excuse = "没有网了。"};
    if (player.pets.size() >= static_cast<size_t>(player.maxPets))
        return {.deed = Deed::Nothing, .excuse = "宠物栏满了，先给新朋友腾个位置吧。"};
    return {.deed = Deed::Catch, .target = numberIn(plan, 1, 1), .id = item, .strengthOfNet = net->second};
}

/// What the menus of fights don't offer is a plain blow.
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

/// The net is gone, whether somebody is in it or not.
void takeCaught(const std::vector<Turn>& turns, int32_t net, Player& player, World& world, Reply& reply) {
    const auto thrown = std::ranges::find(turns, Deed::Catch, &Turn::deed);
    if (thrown == turns.end()) return;
    Player after = player;
    exchange(after, {{.id = net, .count = 1}}, {}, world);
    if (thrown->succeeded) {
        const Fighter& caught = player.fight->field.at(thrown->target);
        after.pets.push_back(newPet(caught.pet, caught.level, world.tables));
        after.pets.back().id = world.accounts.newPetId();
    }
    become(player, std::move(after), world, reply);
}

void addResult(Fight::Result result, const Gains& gains, Reply& reply) {
    ByteWriter reward;
    reward.integer(gains.experience);
    reward.integer(gains.gold);
    reward.integer(gains.silver);
    addGoods(reward, gains.items);
    reward.integer(0);  // fame
    for (size_t place = 0; place < Player::kBattlePlaces; place++)
        reward.integer(place == Player::kMainPet ? gains.experience : 0);
    reward.integer(0);  // devotion

    ByteWriter& out = reply.add(BattleEnded);
    out.byte(result);
    out.section(reward);
}

/// How long the client shows the last round, and how the fight has ended.
int64_t durationOf(const std::vector<Turn>& turns) {
    constexpr int64_t kBannerAndFade = 3;
    int64_t seconds = kBannerAndFade;
    for (const Turn& turn : turns) seconds += turn.words.empty() ? 1 : 2;
    return seconds * kSecond;
}

void finish(const std::vector<Turn>& turns, Player& player, World& world, Session& session, Reply& reply) {
    const std::shared_ptr<Fight> fight = player.fight;
    Player after = player;
    after.fight = nullptr;
    keepWounds(after, *fight);
    Gains gains;
    if (fight->result() == Fight::Side2Won) {
        gains = spoilsOf(*fight, world.tables, roll);
        takeSpoils(after, gains, world);
        teachPets(after, *fight, gains.experience, world.tables);
        countBeaten(after, *fight, world);
        workOfToday(after).fightsWon++;
    }
    addResult(fight->result(), gains, reply);

    // What shows has to wait, or it would cover the last round.
    const int64_t end = now() + durationOf(turns);
    const bool hasNewLevel = after.level > player.level;
    std::vector<AcceptedMission> missions = std::exchange(after.missions, player.missions);
    become(player, after, world, reply);
    after.missions = std::move(missions);
    Reply later;
    become(player, std::move(after), world, later);
    if (const std::string text = textOf(gains, world.tables); !text.empty()) later.add(Message).text(text);
    for (ByteWriter& control : later.takeControls()) session.pushes.push_back({std::move(control), end});
    if (hasNewLevel) session.pushes.push_back(newLevelBanner(player, end + 2 * kSecond));
}

void showBattle(const Player& player, const World& world, Session& session, Reply& reply) {
    session.fightShownOn = world.connection;
    session.restsSince = 0;
    showFight(*player.fight, player.id, reply);
}

}  // namespace

void startBattle(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int32_t kAgainstMonsters = 0;
    Session& session = *world.session(request);
    if (player.fight) return showBattle(player, world, session, reply);
    if (request.integer<int32_t>(1) != kAgainstMonsters) return reply.fail(BattleStarted, kNoDuels);
    if (player.hitPoints <= 0) return reply.fail(BattleStarted, "先歇一会儿，站稳了再说。");
    const pack::MonsterGroup* group = findGroup(request, player, world);
    if (!group) return reply.fail(BattleStarted, "对手已经走远了。");

    player.fight = std::make_shared<Fight>(muster(player, *group, world));
    player.fight->id = randomId();
    showBattle(player, world, session, reply);
    reply.succeed(BattleStarted).text("");
}

void challenge(const Request&, Player&, World&, Reply& reply) {
    reply.fail(Challenged, kNoDuels);
}

void planRound(const Request& request, Player& player, World& world, Reply& reply) {
    const std::shared_ptr<Fight> fight = player.fight;
    if (!fight) return addResult(Fight::TimeOver, {}, reply);
    const int round = fight->round;
    Session& session = *world.session(request);
    if (request.integer<int32_t>(1) != round) return showBattle(player, world, session, reply);
    session.fightShownOn = world.connection;

    Commands commands{{kPlaceOfPlayer, readPlan(request.hexText(2), player)}};
    Command pets = readPlan(request.hexText(3), player);
    if (pets.deed != Deed::Catch && pets.deed != Deed::PetSwitch) commands[kPlaceOfPet] = std::move(pets);
    const std::vector<Turn> turns = playRound(*fight, commands, roll);

    ByteWriter& out = reply.succeed(PlanTaken);
    out.text("");
    out.integer(skillUsed(*fight, kPlaceOfPlayer, round));
    out.integer(skillUsed(*fight, kPlaceOfPet, round));
    showRound(*fight, turns, reply);
    takeCaught(turns, commands.at(kPlaceOfPlayer).id, player, world, reply);
    const std::vector<int> wave = bringNextWave(*fight);
    if (!wave.empty()) showWave(*fight, wave, reply);
    if (fight->result() != Fight::GoesOn) finish(turns, player, world, session, reply);
}

void remindOfBattle(const Player& player, const World& world, Session& session, Reply& reply) {
    if (session.fightShownOn != world.connection) showBattle(player, world, session, reply);
}

void leaveBattle(Player& player) {
    if (player.fight) keepWounds(player, *player.fight);
    player.fight = nullptr;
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
    Player after = player;
    after.hitPoints = totalOf(player, world.tables).hitPoints;
    become(player, std::move(after), world, reply);
    reply.succeed(WokenUp).text("醒啦？有人给你盖了条毯子。");
}

}  // namespace services
