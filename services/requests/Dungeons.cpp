/*
 * Runs dungeons from the entrance to the reward: entering, going from level to level, leaving,
 * sweeping, and buying tries or energy. Players on one run share an Expedition, which holds the
 * guards beaten and the levels done, while each player's DungeonBook keeps his own progress.
 * enterDungeon() checks and charges the whole party and then calls enterLevel(); beatGuard() marks
 * a level as done, which lets goOn() lead to the next one. Purchases, rewards and sweeps are
 * worked out on a copy of the player that become() takes over, so a refusal costs nothing.
 */
#include <algorithm>
#include <ctime>
#include <sstream>
#include <utility>

#include "services/Expedition.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/Teams.h"
#include "services/fights/Muster.h"
#include "services/fights/Spoils.h"
#include "services/parts/DaysWork.h"
#include "services/parts/DungeonBook.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { Jumped = 8, DungeonChanged = 32 };
enum PushId { ProgressMade = 121, CanBeSwept = 129, NpcChanged = 134 };
enum Operation { TakeReward = 1, BuyTry = 2, BuyEnergy = 3, Sweep = 4 };

// The map is a reference into world.maps, so a Level is for use on the spot and not for keeping.
struct Level {
    int32_t number;
    const pack::Map& map;
    pack::Cell arrival;
    int32_t bossGroup;
};

/// In their order.
std::vector<Level> levelsOf(int32_t dungeon, const World& world) {
    std::vector<Level> levels;
    for (const Tables::Row& row : world.tables.rows("tbl_dungeon_level", dungeon))
        levels.push_back({.number = row.number("level"),
                          .map = world.maps.at(row.number("mapId")),
                          .arrival = {row.number("gx"), row.number("gy")},
                          .bossGroup = row.number("bossGroup")});
    return levels;
}

/// The level on which the player is.
Level levelOf(const Player& player, const World& world) {
    // Needs a player who is on an expedition and stands on one of its maps, because the search
    // result is used without a test.
    const std::vector<Level> levels = levelsOf(player.expedition->dungeon, world);
    return *std::ranges::find(levels, player.map, [](const Level& level) { return level.map.id; });
}

// Adds a blank record when the player has none for this dungeon. The reference points into a
// vector, so it holds only until another record is added or the player is replaced.
DungeonProgress& progressIn(int32_t dungeon, Player& player) {
    std::vector<DungeonProgress>& dungeons = player.part<DungeonBook>().dungeons;
    const auto found = std::ranges::find(dungeons, dungeon, &DungeonProgress::dungeon);
    return found != dungeons.end() ? *found : dungeons.emplace_back(DungeonProgress{.dungeon = dungeon});
}

// Gives a copy and adds nothing, so obstacle() can ask about a dungeon without leaving a record of
// it.
DungeonProgress progressIn(int32_t dungeon, const Player& player) {
    const std::vector<DungeonProgress>& dungeons = player.part<DungeonBook>().dungeons;
    const auto found = std::ranges::find(dungeons, dungeon, &DungeonProgress::dungeon);
    return found != dungeons.end() ? *found : DungeonProgress{.dungeon = dungeon};
}

bool isDone(const DungeonProgress& progress, const World& world) {
    // The last row decides, so a dungeon needs at least one level. With levels 1 to 3 only a
    // progress of 3 is done; pay() sets it back to 0 for the next run.
    return progress.level == levelsOf(progress.dungeon, world).back().number;
}

bool hasRewardLeft(const DungeonProgress& progress, const World& world) {
    return isDone(progress, world) && !progress.isRewardTaken;
}

// ---- In, on, and out again

bool isOpen(const Tables::Row& dungeon) {
    const std::tm local = localTime();
    // Room for one digit, 1 for Monday to 7 for Sunday, and for five characters of time, each with
    // its closing null.
    char weekday[2], time[6];
    std::strftime(weekday, sizeof weekday, "%u", &local);
    std::strftime(time, sizeof time, "%H:%M", &local);
    // Times are compared as text, which works because both sides have two-digit hours: "09:30"
    // comes before "19:00". The start has to be earlier than the end on the same day, and the end
    // itself is already closed.
    return dungeon.text("weekDays").find(weekday) != std::string::npos && dungeon.text("startTime") <= time &&
           time < dungeon.text("endTime");
}

/// Why the player can't enter now, without a subject: Teams.h adds it. Empty when he can.
std::string obstacle(const Tables::Row& dungeon, const Player& player, const World& world) {
    const DungeonProgress progress = progressIn(dungeon.number("id"), player);
    const int32_t tries = dungeon.number("challengeCount");
    const int32_t lowest = dungeon.number("reqMinLevel"), highest = dungeon.number("reqMaxLevel");
    if (player.map != dungeon.number("rebornMap")) return "不在副本门口。";
    if (player.level < lowest) return "还不到" + std::to_string(lowest) + "级。";
    if (player.level > highest) return "已经超过" + std::to_string(highest) + "级了。";
    // Entering again would make pay() clear the finished level, and the reward would be lost with
    // it.
    if (hasRewardLeft(progress, world)) return "还没有领上次的奖励。";
    // A count of 0 means no limit. With 3 tries and 1 bought, a player who has used 3 may enter
    // once more, and at 4 he is refused.
    if (tries > 0 && progress.tries >= tries + progress.bought) return "今天的挑战次数用完了。";
    if (player.energy < dungeon.number("reqEnergy")) return "的活力不足。";
    return "";
}

/// Why this party can't enter now. Empty when it can.
std::string obstacle(const Tables::Row& dungeon, const Party& party, const World& world) {
    if (!isOpen(dungeon)) return "现在还没有开放。";
    // Energy is brought up to date before anybody is judged by it. This changes the players
    // themselves, even if the party is then refused.
    for (Player* each : party) regainEnergy(*each, world);
    return obstacleOf(party, [&](const Player& each) { return obstacle(dungeon, each, world); });
}

// Starts a new run in the player's record: one more try used, no level done, and a reward open
// again. It checks nothing, so obstacle() must have been asked first.
void pay(const Tables::Row& dungeon, Player& player) {
    player.energy -= dungeon.number("reqEnergy");
    DungeonProgress& progress = progressIn(dungeon.number("id"), player);
    progress.tries++;
    progress.level = 0;
    progress.isRewardTaken = false;
}

/// Notes that the player has done this level. He was there when its boss was beaten, or came later.
void completeLevel(int32_t level, int32_t dungeon, Player& player, const World& world, Reply& reply) {
    DungeonProgress& progress = progressIn(dungeon, player);
    progress.level = level;
    tellProgress(progress, reply);

    // What follows is for the last level only: it counts towards the day's work and may open the
    // dungeon for sweeping.
    if (!isDone(progress, world)) return;
    workOfToday(player).dungeonsDone++;
    const bool canBeSwept = world.tables.row("tbl_dungeon", dungeon).number("enableSweep") != 0;
    std::vector<int32_t>& sweptDungeons = player.part<DungeonBook>().sweptDungeons;
    const bool isKnown = std::ranges::count(sweptDungeons, dungeon) > 0;
    // Each dungeon is listed once, so the client hears only the first time that it can be swept.
    if (!canBeSwept || isKnown) return;
    sweptDungeons.push_back(dungeon);
    reply.add(CanBeSwept).integer(dungeon);
}

void enterLevel(const Level& level, const std::shared_ptr<Expedition>& expedition, Player& player,
                World& world, Reply& reply) {
    // Somebody on this expedition may have beaten the boss here already. The guard won't be fought
    // again, so the party is credited with the level on arrival.
    if (expedition->levelsDone >= level.number) {
        for (Player* each : partyOf(player, world)) {
            Reply news;
            completeLevel(level.number, expedition->dungeon, *each, world, news);
            world.tell(*each, news);
        }
    }
    // The expedition goes along, so those on the run keep sharing levelsDone and beaten.
    // returnToEntrance() travels without one.
    travel(player, level.map, level.arrival, world, {.expedition = expedition});
    reply.succeed(Jumped);
    addWorld(player, world, reply);
}

void goOn(Player& player, World& world, Reply& reply) {
    // A pointer of its own keeps the expedition alive while travel() changes the player.
    const std::shared_ptr<Expedition> expedition = player.expedition;
    const int32_t level = levelOf(player, world).number;
    if (expedition->levelsDone < level) return reply.fail(Jumped, "这一层还没有通关。");
    const std::vector<Level> levels = levelsOf(expedition->dungeon, world);
    // Levels must be numbered without gaps. After level 3 of 3 the search for 4 finds nothing, and
    // the way on leads out.
    const auto next = std::ranges::find(levels, level + 1, &Level::number);
    if (next == levels.end()) return leaveDungeon(player, world, reply);
    enterLevel(*next, expedition, player, world, reply);
}

// ---- What it gives

std::vector<Goods> drawCards(const Tables::Row& dungeon, int32_t count) {
    const bool canRepeat = dungeon.number("dropRewardRepeat") != 0;
    std::vector<Goods> stack;
    std::istringstream items(dungeon.text("rewardItemID"));
    for (std::string item; std::getline(items, item, ',');) stack.push_back({std::stoi(item), 1});
    std::vector<Goods> drawn;
    // Without repeats a drawn card leaves the stack, so fewer may come out than asked for: from
    // "101,102" a count of 3 gives two cards, but three when repeats are allowed.
    for (; count > 0 && !stack.empty(); count--) {
        const auto card = stack.begin() + roll(static_cast<int>(stack.size()));
        drawn.push_back(*card);
        if (!canRepeat) stack.erase(card);
    }
    return drawn;
}

void takeReward(const Tables::Row& dungeon, Player& player, World& world, Reply& reply) {
    constexpr int32_t kMostCards = 6;
    constexpr const char* kCounts[] = {"storyDungeonRewardCount", "trialDungeonRewardCount",
                                       "activityDungeonRewardCount", "heroDungeonRewardCount"};
    const int32_t id = dungeon.number("id");
    Player after = player;
    DungeonProgress& progress = progressIn(id, after);
    if (!hasRewardLeft(progress, world)) return reply.fail(DungeonChanged, "这里没有等着你的奖励。");
    // Types count from 1, so type 1 reads storyDungeonRewardCount. What is granted comes on top of
    // the dungeon's own count, up to six cards: 4 and 3 give 6.
    const char* extra = kCounts[dungeon.number("type") - 1];
    const int32_t count =
        std::min(kMostCards, dungeon.number("dropRewardCount") + granted(extra, player, world.tables));
    if (const std::string reason = obstacleToDraw(static_cast<size_t>(count), player); !reason.empty())
        return reply.fail(DungeonChanged, reason);
    const std::vector<Goods> cards = drawCards(dungeon, count);
    // obstacleToDraw() has already asked about room for this many cards, and each card is a single
    // item, so a failure here is an error in the program and not a full bag.
    if (!exchange(after, {}, cards, world)) throw std::logic_error("what is drawn needs more than a slot");
    progress.isRewardTaken = true;
    become(player, std::move(after), world, reply);
    // The record is looked up again because `progress` refers to the copy, which has just been
    // moved away.
    tellProgress(progressIn(id, player), reply);
    ByteWriter& out = reply.succeed(DungeonChanged, TakeReward);
    addGoods(out, cards);
}

/// What all guards of the dungeon together would leave.
Gains spoilsOfAll(int32_t dungeon, const World& world) {
    // Gathers the monsters of every wave of every group that the placed NPCs can fight with, and
    // works out the spoils as if they had fallen in one fight. NPCs without fights are passed
    // over.
    std::vector<Fighter> monsters;
    for (const Level& level : levelsOf(dungeon, world))
        for (const pack::Map::PlacedNpc& npc : level.map.npcs) {
            const auto fights = world.npcs.outcomes.fights.find(npc.id);
            if (fights == world.npcs.outcomes.fights.end()) continue;
            for (const int32_t group : fights->second)
                for (const auto& wave : world.groups.at(group).waves)
                    for (const pack::MonsterGroup::Member& member : wave)
                        monsters.push_back(fighterOf(member, world));
        }
    return spoilsOf(monsters, world.tables, roll);
}

void sweep(const Tables::Row& dungeon, Player& player, World& world, Session& session, Reply& reply) {
    const int32_t id = dungeon.number("id");
    // Later reasons replace earlier ones, so a player who lacks both the VIP level and the energy
    // is told about the VIP level.
    std::string reason = obstacle(dungeon, Party{&player}, world);
    if (std::ranges::count(player.part<DungeonBook>().sweptDungeons, id) == 0) reason = "先自己走完一遍吧。";
    if (granted("sweepDungeon", player, world.tables) == 0) reason = "VIP等级不够，还不能扫荡。";
    if (!reason.empty()) return reply.fail(DungeonChanged, reason);

    Player after = player;
    // Spoils and cost go into the same copy. pay() also opens the reward again, so after a sweep
    // the cards are taken through takeReward() as after a walk.
    Gains gains = spoilsOfAll(id, world);
    takeSpoils(after, gains, world);
    pay(dungeon, after);
    if (after.level > player.level) session.pushes.push_back({newLevelBanner(after)});
    become(player, std::move(after), world, reply);
    DungeonProgress& progress = progressIn(id, player);
    tellProgress(progress, reply);  // at its beginning: the cards open when the level changes
    // Set on the player himself, since the copy has already been adopted. The two messages show
    // the client a step from level 0 to the last one.
    progress.level = levelsOf(id, world).back().number;
    tellProgress(progress, reply);
    ByteWriter& out = reply.succeed(DungeonChanged);
    out.text(textOf(gains, world.tables));
    out.byte(Sweep);
    out.integer(id);
}

// ---- What diamonds buy. Prices rise during the day: `number` is 1 for the first purchase.

int32_t priceOfTry(int32_t number, const Constants& constants) {
    // The division comes first and drops the half, so the price rises with every second purchase:
    // at a constant of 50, purchases 1 and 2 cost 50 each, 3 and 4 cost 100.
    return (number + 1) / 2 * constants.number("COST_BUY_DUNGEON_CHL_TIMES", 50);
}

int32_t priceOfEnergy(int32_t number, const Constants& constants) {
    // The first purchase is free, because 1 / 2 is 0. At a constant of 50, the second and third
    // cost 50, the tenth 250, and later ones stay at 250.
    return std::min(250, number / 2 * constants.number("COST_BUY_ENERGY_MONEY1", 50));
}

void buyTry(const Tables::Row& dungeon, Player& player, World& world, Reply& reply) {
    constexpr const char* kLimits[] = {"expDungeonCount", "money3DungeonCount", "materialDungeonCount",
                                       "formulaDungeonCount"};
    Player after = player;
    DungeonProgress& progress = progressIn(dungeon.number("id"), after);
    const int32_t tries = dungeon.number("challengeCount");
    const int32_t limit = granted(kLimits[dungeon.number("rewardType") - 1], player, world.tables);
    const int32_t price = priceOfTry(progress.bought + 1, world.constants);
    // A try is sold only when none is left. Dungeons without a limit have none to sell and get the
    // same refusal.
    if (tries == 0 || progress.tries < tries + progress.bought)
        return reply.fail(DungeonChanged, "还有挑战次数没有使用完");
    if (progress.bought >= limit) return reply.fail(DungeonChanged, "已经达到最大购买次数");
    if (player.diamonds < price) return reply.fail(DungeonChanged, kTooFewDiamonds);

    after.diamonds -= price;
    // Noted before the move, because `progress` lives inside `after`.
    const int32_t bought = ++progress.bought;
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(DungeonChanged);
    out.text("多了一次挑战机会！");
    out.byte(BuyTry);
    out.integer(dungeon.number("id"));
    out.byte(bought);
}

void buyEnergy(Player& player, World& world, Reply& reply) {
    Player after = player;
    // Done on the copy, so the check for full energy sees today's true value and a refusal leaves
    // the player untouched.
    regainEnergy(after, world);
    const int32_t most = world.constants.mostEnergy();
    const int32_t price = priceOfEnergy(player.energyBought + 1, world.constants);
    if (after.energy >= most) return reply.fail(DungeonChanged, "活力已经是满的了");
    if (player.energyBought >= granted("buyEnergyCount", player, world.tables))
        return reply.fail(DungeonChanged, "已经达到最大购买次数");
    if (player.diamonds < price) return reply.fail(DungeonChanged, kTooFewDiamonds);

    after.diamonds -= price;
    after.energyBought++;
    after.energy = most;
    // The clock starts again from the moment the energy is full.
    after.energyTime = now();
    become(player, std::move(after), world, reply);
    reply.succeed(DungeonChanged, BuyEnergy);
}

}  // namespace

void enterDungeon(int32_t id, Player& player, World& world, Reply& reply) {
    if (follows(player)) return reply.fail(Jumped, kFollowsTheLeader);
    // Asking for the dungeon one is already in means the next level. This comes before the checks,
    // so going on costs no energy and no try.
    if (player.expedition && player.expedition->dungeon == id) return goOn(player, world, reply);
    const Tables::Row dungeon = world.tables.row("tbl_dungeon", id);
    const Party party = partyOf(player, world);
    const std::string reason = obstacle(dungeon, party, world);
    if (!reason.empty()) return reply.fail(Jumped, reason);
    for (Player* each : party) pay(dungeon, *each);  // their records tell what it has cost
    // The id tells one run from another; leaveDungeon() uses it to tell the leader only once per
    // run.
    const auto expedition = std::make_shared<Expedition>(Expedition{.id = randomId(), .dungeon = id});
    enterLevel(levelsOf(id, world).front(), expedition, player, world, reply);
}

void leaveDungeon(Player& player, World& world, Reply& reply) {
    if (!player.expedition) return reply.fail(Jumped, "你已经在外面了。");
    // A follower can't leave alone. Once he has done the last level, his request is passed on to
    // the leader instead.
    if (follows(player)) {
        if (!isDone(progressIn(player.expedition->dungeon, player), world))
            return reply.fail(Jumped, kFollowsTheLeader);
        const Player& leader = *world.accounts.player(player.team->leader);
        const int32_t run = player.expedition->id;
        Session* listener = world.playerInTheGame(leader.id).session;
        // Remembers the run for which this follower waits. A second request in the same run gets
        // the same number back from exchange(), so the leader isn't told again.
        if (listener && std::exchange(listener->waiting[player.id], run) != run)
            world.letKnow(leader, player.name + "在等你一起出去。");
        return reply.fail(Jumped, "在等" + leader.name + "一起出去。");
    }
    returnToEntrance(player, world);
    reply.succeed(Jumped);
    addWorld(player, world, reply);
}

void returnToEntrance(Player& player, World& world) {
    // Goes by the map and not by the expedition, so it also works for a player who has none. On a
    // map that is no dungeon level it does nothing.
    for (const Tables::Row& level : world.tables.rows("tbl_dungeon_level")) {
        if (level.number("mapId") != player.map) continue;
        const Tables::Row dungeon = world.tables.row("tbl_dungeon", level.number("dungeonId"));
        return travel(player, world.maps.at(dungeon.number("rebornMap")),
                      {dungeon.number("rebornGx"), dungeon.number("rebornGy")}, world);
    }
}

int32_t levelOfDungeon(const Player& player, const World& world) {
    return player.expedition ? levelOf(player, world).number : 0;
}

void tellProgress(const DungeonProgress& progress, Reply& reply) {
    reply.add(ProgressMade).section(dungeonRecord(progress));
}

void manageDungeon(const Request& request, Player& player, World& world, Reply& reply) {
    const auto operation = request.integer<int32_t>(1);
    // Energy belongs to no dungeon, so this is settled before the second field is read and looked
    // up.
    if (operation == BuyEnergy) return buyEnergy(player, world, reply);
    const Tables::Row dungeon = world.tables.row("tbl_dungeon", request.integer<int32_t>(2));
    switch (operation) {
        case TakeReward:
            return takeReward(dungeon, player, world, reply);
        case BuyTry:
            return buyTry(dungeon, player, world, reply);
        case Sweep:
            return sweep(dungeon, player, world, *world.session(request), reply);
        default:
            throw Malformed("nothing else can be done about a dungeon");
    }
}

void beatGuard(int32_t npc, int32_t group, Player& player, World& world, Reply& reply) {
    constexpr int kHidden = 0;
    Expedition& expedition = *player.expedition;
    // insert() reports whether the guard is new on this map, so only the first winner's call goes
    // further and a level is credited once per fight.
    const bool isNews = expedition.beaten[player.map].insert(npc).second;
    if (!isNews) return;  // another winner of the same fight has told everybody
    const Level level = levelOf(player, world);
    // The group that was fought decides, not the NPC. Only the boss's group finishes the level;
    // other guards just vanish.
    const bool isBoss = level.bossGroup == group;
    if (isBoss) expedition.levelsDone = level.number;

    const auto tell = [&](Player& each, Reply& news) {
        ByteWriter& gone = news.add(NpcChanged);
        gone.shortInt(npc);
        gone.byte(kHidden);
        if (isBoss) completeLevel(level.number, expedition.dungeon, each, world, news);
    };
    tell(player, reply);
    // Everybody else on the map gets the same news, whether he fought or not, each in a reply of
    // his own because completeLevel() writes his own progress.
    for (const World::Present& other : world.othersOnMap(player)) {
        Reply news;
        tell(*other.player, news);
        world.tell(*other.player, news);
    }
}

}  // namespace services
