/*
 * Accepts missions, hands them in and gives them up. changeMission finds the mission and passes it
 * on; each operation checks for obstacles, changes a copy of the player, and lets become put the
 * copy in the player's place before the answer is written. A refusal on the way therefore leaves
 * the player as before. After an accepted or completed shared mission, share offers the same step
 * to the rest of the party. When a client repeats a request whose answer was lost, remind sends it
 * the changes again.
 */
#include <algorithm>

#include "services/Changes.h"
#include "services/Pets.h"
#include "services/Progress.h"
#include "services/Teams.h"
#include "services/parts/DaysWork.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

using pack::Mission;

constexpr int kMissionChanged = 27;  // the reply
enum Operation { Accept = 1, HandIn = 2, GiveUp = 3 };

constexpr int64_t kSecond = 1000;

// After each of these missions, the client opens a menu or a page of the story, in the place where it
// otherwise shows the reward.
constexpr int32_t kOpenMenus[] = {111, 112, 120, 122, 202, 203, 214, 228, 230, 246, 304, 306, 307};
constexpr int32_t kPages[] = {107, 129, 151};

// Takes arrays by reference, so that their length isn't lost and std::end works on them.
bool isAmong(const auto& missions, const Mission& mission) {
    return std::ranges::find(missions, mission.id) != std::end(missions);
}

/// Why the player can't have this mission now. Empty when it can.
std::string obstacle(const Mission& mission, const Player& player) {
    // The first obstacle found is the one the player reads. Whether the mission is already
    // accepted isn't asked here: the callers check that themselves.
    if (player.hasCompleted(mission.id)) return "这个任务已经完成了。";
    // Main missions go strictly one after another, so just the one in nextMission is open.
    if (mission.isMain && mission.id != player.nextMission) return "先把眼前的事情做完吧。";
    if (player.level < mission.level) return "到了" + std::to_string(mission.level) + "级再来吧。";
    if (!mission.conditions.areMetBy(player)) return "现在还不是时候。";
    return "";
}

// Targets of other types have nothing to do with the bag and are left out. handIn takes these
// goods away as the price of the reward.
std::vector<Goods> goodsToCollect(const Mission& mission) {
    std::vector<Goods> goods;
    for (const Mission::Target& target : mission.targets)
        if (target.type == Mission::Target::Collect) goods.push_back({target.id, target.count});
    return goods;
}

/// How many of an item the player's missions still lack.
int32_t lacking(int32_t item, const Player& player, const World& world) {
    // If two accepted missions want 5 and 3 of an item and the bag holds 6, the result is 2. With
    // 8 or more in the bag it is 0. Accepted missions that the world no longer knows are skipped.
    int32_t wanted = 0;
    for (const AcceptedMission& accepted : player.missions)
        if (const auto mission = world.missions.find(accepted.id); mission != world.missions.end())
            for (const Goods& goods : goodsToCollect(mission->second))
                if (goods.id == item) wanted += goods.count;
    return std::max(0, wanted - countInBag(player, item));
}

std::vector<Goods> gifts(const Mission& mission, const Player& player, const World& world) {
    std::vector<Goods> gifts = mission.items;
    // Jobs count from 1 and the list from 0, so job 1 gets the first entry. A job beyond the list
    // makes at() throw.
    gifts.push_back(mission.jobItems.at(static_cast<size_t>(player.job - 1)));
    // A mission that completes at once gives no more than the player's other missions still lack:
    // of 10 offered where 2 are lacking, 2 are given. handIn has dropped this mission by then, so
    // its own targets don't add to what is lacking.
    if (mission.completion == Mission::Completion::AtOnce)
        for (Goods& goods : gifts) goods.count = std::min(goods.count, lacking(goods.id, player, world));
    // Entries with a count of 0 are dropped, both those that the limit above has brought to zero
    // and those that the tables give as zero.
    std::erase_if(gifts, [](const Goods& goods) { return goods.count == 0; });
    return gifts;
}

ByteWriter rewardRecord(const Mission& mission, const std::vector<Goods>& gifts) {
    ByteWriter out;
    out.integer(mission.exp);
    out.integer(mission.money2);
    out.integer(mission.money3);
    addGoods(out, gifts);
    return out;
}

// Calls the textOf that takes a whole reward and the tables, not the one further down that takes a
// mission.
std::string rewardText(const Mission& mission, const std::vector<Goods>& gifts, const Tables& tables) {
    return textOf({mission.exp, mission.money2, mission.money3, gifts}, tables);
}

// Returns the writer, so that handIn can append the reward to the same message.
ByteWriter& answer(Operation operation, int result, const std::string& text, Reply& reply) {
    ByteWriter& out = reply.add(kMissionChanged);
    out.shortInt(result);
    out.text(text);
    out.byte(operation);
    return out;
}

void refuse(Operation operation, const std::string& reason, Reply& reply) {
    constexpr int kRefused = -1;
    answer(operation, kRefused, reason, reply);
}

// The player must have this mission in his list, as the search result is used without a check;
// obstacleToReward sees to that. Each counter belongs to the target at the same index. A mission
// without targets is done from the start.
bool isDone(const Mission& mission, const Player& player) {
    const auto accepted = std::ranges::find(player.missions, mission.id, &AcceptedMission::id);
    for (size_t i = 0; i < mission.targets.size(); i++)
        if (accepted->counters.at(i) < mission.targets[i].count) return false;
    return true;
}

/// Why the player can't have this mission's reward now. Empty when it can.
std::string obstacleToReward(const Mission& mission, const Player& player, const World& world) {
    Player after = player;
    // A mission can be handed in without having been accepted, unless its completion asks for
    // that. Then the copy accepts it on trial and countCollected runs as in accept, so the same
    // test of the counters fits both cases. The player himself isn't changed.
    if (!player.hasAccepted(mission.id)) {
        if (const std::string reason = obstacle(mission, player); !reason.empty()) return reason;
        if (mission.completion == Mission::Completion::Accepted) return "还没有接下这个任务。";
        after.missions.push_back({.id = mission.id});
        countCollected(after, world);
    }
    return isDone(mission, after) ? "" : "事情还没有做完呢。";
}

/// The leader has just accepted a mission, or handed it in. Asks his followers who can do the same whether
/// they want to.
void share(Operation operation, const Mission& mission, Player& leader, World& world) {
    constexpr int kMissions = 116;
    enum Change { CanBeAccepted = 8, CanBeHandedIn = 9 };
    if (!mission.isShared) return;
    for (const Player* follower : partyOf(leader, world)) {
        const bool isOffered =
            operation == Accept && !follower->hasAccepted(mission.id) && obstacle(mission, *follower).empty();
        const bool isDone = operation == HandIn && obstacleToReward(mission, *follower, world).empty();
        // The party includes the leader, who has just done this himself.
        if (follower == &leader || (!isOffered && !isDone)) continue;
        const Question::Kind question = isOffered ? Question::MissionToAccept : Question::MissionToHandIn;
        Session* session = world.playerInTheGame(follower->id).session;
        // The question has to be noted in the follower's session before his client hears of it.
        // Followers without a session, or whose session doesn't take the question, get no message.
        if (!session || !putQuestion(question, mission.id, *session)) continue;
        Reply news;
        ByteWriter& out = news.add(kMissions);
        out.byte(isOffered ? CanBeAccepted : CanBeHandedIn);
        out.integer(mission.id);
        world.tell(*follower, news);
    }
}

void drop(const Mission& mission, Player& player) {
    std::erase_if(player.missions,
                  [&](const AcceptedMission& accepted) { return accepted.id == mission.id; });
}

/// When a client hasn't got the answer to its request, the player accepts the mission again, or hands it in
/// again. Then the client gets the same news once more: without it, the story couldn't go on.
void remind(const Mission& mission, const Player& player, World& world, Reply& reply) {
    // Builds the player as he was before the step, so that tellChanges finds this mission as the
    // difference. An accepted mission is taken out of the copy; a completed one becomes accepted
    // again, and a main one is the next mission once more. Money, items and experience are equal
    // on both sides, so they don't show up as gains.
    Player before = player;
    if (player.hasAccepted(mission.id)) {
        drop(mission, before);
    } else {
        std::erase(before.completedMissions, mission.id);
        before.missions.push_back({.id = mission.id});
        if (mission.isMain) before.nextMission = mission.id;
    }
    tellChanges(before, player, world, reply);
}

void accept(const Mission& mission, Player& player, World& world, Reply& reply) {
    if (player.hasAccepted(mission.id)) {
        remind(mission, player, world, reply);
        return refuse(Accept, "这个任务已经接下了。", reply);
    }
    if (const std::string reason = obstacle(mission, player); !reason.empty())
        return refuse(Accept, reason, reply);

    Player after = player;
    after.missions.push_back({.id = mission.id, .startTime = now()});
    // Runs on the copy before become, so that the new mission arrives together with its counters.
    countCollected(after, world);
    become(player, std::move(after), world, reply);
    answer(Accept, 0, "", reply);
    share(Accept, mission, player, world);
}

/// The text about the reward. Empty when a menu or a page of the story opens in its place. A mission that
/// completes at once only gives items that other missions want: their counters show these, so the text leaves
/// them out.
std::string textOf(const Mission& mission, const std::vector<Goods>& gifts, const Tables& tables) {
    // Menus and pages need the empty text to open, so this comes before anything about the reward.
    if (isAmong(kOpenMenus, mission) || isAmong(kPages, mission)) return "";
    if (mission.completion != Mission::Completion::AtOnce) return rewardText(mission, gifts, tables);
    const std::string text = rewardText(mission, {}, tables);
    // When there is neither a reward to name nor an item that was lacking, the player is told that
    // he has enough. If items were given, the text stays empty.
    return text.empty() && gifts.empty() ? "已经够了。" : text;
}

void handIn(const Mission& mission, Player& player, Session& session, World& world, Reply& reply) {
    // Doesn't return: a completed mission is no longer accepted, so obstacleToReward refuses it
    // just below and the reward isn't given twice.
    if (player.hasCompleted(mission.id)) remind(mission, player, world, reply);
    if (const std::string reason = obstacleToReward(mission, player, world); !reason.empty())
        return refuse(HandIn, reason, reply);
    Player after = player;
    // Has to come before gifts, which would otherwise count this mission's own targets among the
    // things still lacking.
    drop(mission, after);
    const std::vector<Goods> given = gifts(mission, after, world);
    // Collected goods leave and gifts arrive in one exchange. If this fails, or a pet finds no
    // room afterwards, `after` is discarded and the player keeps his goods and the mission.
    if (!exchange(after, goodsToCollect(mission), given, world)) return refuse(HandIn, kBagIsFull, reply);
    for (const int pet : mission.pets)
        if (!takeIn(after, newPet(pet, 1, world.tables), world)) return refuse(HandIn, kNoRoomForPets, reply);
    for (const int formula : mission.formulas)
        if (std::ranges::count(after.formulas, formula) == 0) after.formulas.push_back(formula);
    earn(after.gold, mission.money2);
    earn(after.silver, mission.money3);
    learn(after, mission.exp, world);
    // A repeatable mission isn't noted as completed, so obstacle lets the player have it again.
    if (!mission.repeats) after.completedMissions.push_back(mission.id);
    if (mission.isMain) after.nextMission = mission.next;
    workOfToday(after).missionsDone++;

    // Must happen before become, while `player` still has the old level to compare with. The
    // banner waits 2 seconds, or 9 when a page of the story opens first.
    if (after.level > player.level) {
        const int64_t delay = isAmong(kPages, mission) ? 9 * kSecond : 2 * kSecond;
        session.pushes.push_back({newLevelBanner(after), delay});
    }
    become(player, std::move(after), world, reply);
    answer(HandIn, 0, textOf(mission, given, world.tables), reply).section(rewardRecord(mission, given));
    share(HandIn, mission, player, world);
}

void giveUp(const Mission& mission, Player& player, World& world, Reply& reply) {
    if (!player.hasAccepted(mission.id)) return refuse(GiveUp, "还没有接下这个任务。", reply);
    if (mission.isMain) return refuse(GiveUp, "这件事只有你能做，不能放弃。", reply);
    // The counters go with the mission, so accepting it again starts with a new entry.
    Player after = player;
    drop(mission, after);
    become(player, std::move(after), world, reply);
    answer(GiveUp, 0, "", reply);
}

}  // namespace

// Field 1 is the operation and field 2 the mission. An unknown mission is rejected before the
// operation is looked at. Handing in also needs the session, which takes the banner for a new
// level.
void changeMission(const Request& request, Player& player, World& world, Reply& reply) {
    const auto mission = world.missions.find(request.integer<int32_t>(2));
    if (mission == world.missions.end()) throw Malformed("there is no such mission");
    switch (request.integer<int32_t>(1)) {
        case Accept:
            return accept(mission->second, player, world, reply);
        case HandIn:
            return handIn(mission->second, player, *world.session(request), world, reply);
        case GiveUp:
            return giveUp(mission->second, player, world, reply);
        default:
            throw Malformed("missions are accepted, handed in or given up");
    }
}

}  // namespace services
