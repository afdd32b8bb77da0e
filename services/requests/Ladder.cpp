/*
 * Lets players fight for each other's ranks, where 1 is the best. climbLadder brings the week and
 * the player's place up to date, then runs the chosen operation. A challenge is decided on the
 * server at once: fightItOut plays it on rested copies and records a film for each side, reward
 * swaps the ranks if the challenger won, and keepFight stores the result with both films. The
 * reply carries the challenger's film, and ShowFightAgain later reads a stored one.
 */
#include "services/Ladder.h"

#include <algorithm>

#include "services/Horn.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/Records.h"
#include "services/fights/FightRecords.h"
#include "services/fights/Muster.h"
#include "services/parts/DaysWork.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { LadderTold = 53 };
enum Operation { ShowOpponents = 1, Challenge = 2, ShowFights = 4, ShowBest = 5, ShowFightAgain = 7 };

// With rank 12 one can challenge 7 to 11, with rank 3 just 1 and 2.
constexpr int kReach = 5;  // ranks that one can challenge

ByteWriter& succeed(Operation operation, Reply& reply) {
    return reply.succeed(LadderTold, operation);
}

ByteWriter entryRecord(const Player& player, const Tables& tables) {
    constexpr int kOwnPortrait = 0;
    std::vector<int32_t> pets;
    // An id in battlePets without a matching pet is skipped, so the list of icons can be shorter
    // than battlePets.
    for (const int32_t id : player.battlePets)
        if (const auto pet = std::ranges::find(player.pets, id, &Pet::id); pet != player.pets.end())
            pets.push_back(tables.row("tbl_pet_model", pet->model).number("icon"));
    ByteWriter out;
    out.shortInt(player.rank);
    out.text(player.name);
    out.byte(player.level);
    out.byte(player.job);
    out.byte(player.sex);
    out.byte(kOwnPortrait);
    out.integer(0);
    addNumbers(out, pets);
    return out;
}

void addEntries(ByteWriter& out, const std::vector<Player*>& players, const World& world) {
    addList(out, players, [&](const Player* player) { return entryRecord(*player, world.tables); });
}

void showOpponents(Player& player, World& world, Reply& reply) {
    std::vector<Player*> opponents = playersOnLadder(world);
    // Keeps the ranks from player.rank - kReach to player.rank - 1, the same range that
    // challengeForRank accepts. For the first player nobody is left.
    std::erase_if(opponents, [&](const Player* other) {
        return other->rank >= player.rank || other->rank < player.rank - kReach;
    });
    ByteWriter& out = succeed(ShowOpponents, reply);
    out.integer(workOfToday(player).ladderFights);
    addEntries(out, opponents, world);
}

void showBest(const Player& player, World& world, Reply& reply) {
    constexpr size_t kShown = 50;
    std::vector<Player*> best = playersOnLadder(world);
    // Without the minimum, a ladder of fewer than 50 players would be filled up with null
    // pointers, which addEntries would dereference.
    best.resize(std::min(best.size(), kShown));
    ByteWriter& out = succeed(ShowBest, reply);
    out.integer(player.rank);
    // Milliseconds become seconds here, which fit into 32 bits.
    out.integer(static_cast<int32_t>(beginOfWeek(1) / 1000));
    addEntries(out, best, world);
}

// ---- Fights

/// How a fight looks from the other side.
Fight turned(const Fight& fight) {
    Fight other = fight;
    // The copy still has the fighters in their old places, so it is emptied before they are put in
    // the mirrored ones. Place 0 becomes kPlaces - 1 and the other way round; turning twice gives
    // the first order again.
    other.field.clear();
    for (const auto& [place, fighter] : fight.field) other.field[kPlaces - 1 - place] = fighter;
    return other;
}

std::vector<Turn> turned(std::vector<Turn> turns) {
    for (Turn& turn : turns) {
        // A negative actor is no place on the field and stays as it is.
        if (turn.actor >= 0) turn.actor = kPlaces - 1 - turn.actor;
        turn.target = kPlaces - 1 - turn.target;
        for (Effect& effect : turn.effects) effect.place = kPlaces - 1 - effect.place;
    }
    return turns;
}

/// The player with all his hit points, so that nobody wins because the other one is tired.
Player rested(const Player& player, const Tables& tables) {
    // Works on a copy, so the fight neither heals nor wounds the real player and his pets.
    Player fresh = player;
    fresh.hitPoints = totalOf(player, tables).hitPoints;
    for (Pet& pet : fresh.pets) pet.wounds = 0;
    return fresh;
}

struct Outcome {
    bool isWon = false;   ///< By the challenger.
    ByteWriter films[2];  ///< What the clients of challenger and challenged play. Each stands on side 2.
};

/// Plays the whole fight at once. Both sides use their automatic skills.
Outcome fightItOut(const Player& challenger, const Player& challenged, const Gains& prize,
                   const World& world) {
    Player fresh[] = {rested(challenger, world.tables), rested(challenged, world.tables)};
    // The challenged player is passed first and the challenger second, which puts the challenger
    // on side 2. The test for Side2Won below depends on this order.
    Fight fight = muster({&fresh[1]}, {&fresh[0]}, world);
    Reply films[2];
    showFight(fight, challenger.id, films[0]);
    // The second film is turned, so that the challenged player also sees himself on side 2.
    showFight(turned(fight), challenged.id, films[1]);
    while (fight.result() == Fight::GoesOn) {
        // Each round is played once and shown in both films, so they tell the same fight although
        // the turns are random.
        const std::vector<Turn> turns = playRound(fight, automaticCommands(fight), roll);
        showRound(fight, turns, films[0]);
        showRound(fight, turned(turns), films[1]);
    }
    // The challenger has to win outright: any other end counts as his defeat and as a victory in
    // the film of the other side. The prize appears in the challenger's film alone.
    const bool isWon = fight.result() == Fight::Side2Won;
    showResult(isWon ? Fight::Side2Won : Fight::Side1Won, isWon ? prize : Gains(), films[0]);
    showResult(isWon ? Fight::Side1Won : Fight::Side2Won, {}, films[1]);
    return {isWon, {films[0].record(), films[1].record()}};
}

Gains prizeOf(const Player& winner, const Tables& tables) {
    constexpr int32_t kFightsForLevel = 40;
    constexpr int32_t kSilverForLevel = 5;
    constexpr int32_t kFame = 20;
    // The division drops the remainder, and the 1 keeps the experience above zero for low levels:
    // 1000 points for a level give 1000 / 40 + 1 = 26. At level 10 the silver is 5 * 10 = 50.
    return {.experience = experienceOfLevel(winner.level, tables) / kFightsForLevel + 1,
            .silver = kSilverForLevel * winner.level,
            .fame = kFame};
}

/// The winner takes the other one's rank, and leaves his own.
void reward(Player& winner, Player& loser, const Gains& prize, World& world, Reply& reply) {
    // Both players are changed as copies first, and become then puts the copies in force. Since
    // the ranks are swapped, no rank is lost or given twice.
    Player above = winner, below = loser;
    std::swap(above.rank, below.rank);
    learn(above, prize.experience, world);
    earn(above.silver, prize.silver);
    earn(above.fame, prize.fame);
    become(winner, std::move(above), world, reply);
    // The reply belongs to the winner, so what changes for the loser goes into a message of its
    // own.
    Reply news;
    become(loser, std::move(below), world, news);
    world.tell(loser, news);
    writeNews("天榜", "有人在天榜上赢了你，占了你的名次。去看看记录，再赢回来吧。", loser);
}

void challengeForRank(int32_t rank, Player& player, World& world, Reply& reply) {
    constexpr int32_t kFirst = 1;
    const int32_t most = world.constants.number("MAX_LADDER_CHALLENGE_COUNT", 25);  // a day
    if (player.rank == kFirst) return reply.fail(LadderTold, "你是天榜第一名，等着别人来挑战吧。");
    // The ladder may have changed since the client got its list. A rank that is out of reach by
    // now is refused, and the fresh opponents follow in the same reply.
    if (rank < kFirst || rank >= player.rank || rank < player.rank - kReach) {
        reply.fail(LadderTold, "名次刚刚变了，重新选一位对手吧。");
        return showOpponents(player, world, reply);
    }
    if (workOfToday(player).ladderFights >= most)
        return reply.fail(LadderTold, "今天的挑战次数用完了，明天再来吧。");
    // Relies on playersOnLadder being sorted by rank without gaps: rank 7 is at index 6.
    Player& other = *playersOnLadder(world).at(static_cast<size_t>(rank - kFirst));

    // Reckoned before the fight and passed on, so that the film, the reward and the reply agree
    // even if the experience raises the player's level.
    const Gains prize = prizeOf(player, world.tables);
    Outcome outcome = fightItOut(player, other, prize, world);
    // Counts victories and defeats alike. Refused challenges have returned above and cost nothing.
    workOfToday(player).ladderFights++;
    if (outcome.isWon) reward(player, other, prize, world, reply);
    // By now player.rank is the new one, as reward has swapped the ranks.
    if (outcome.isWon && player.rank == kFirst) blowHorn("天榜换了新的第一名：" + player.name + "！", world);
    // Runs after reward, so the stored ranks are those after the fight: if 12 beats 9, the
    // challenger is kept with 9 and the challenged with 12. For residents the film is left empty.
    const auto side = [](const Player& of, const ByteWriter& film) {
        return LadderFight::Side{of.id, of.name, of.rank, isResident(of) ? "" : packFilm(film)};
    };
    keepFight({.challenger = side(player, outcome.films[0]),
               .challenged = side(other, outcome.films[1]),
               .isWon = outcome.isWon,
               .time = now()},
              world);

    ByteWriter& out = succeed(Challenge, reply);
    out.section(outcome.films[0]);
    out.section(rewardRecord(outcome.isWon ? prize : Gains()));
}

ByteWriter fightRecord(const LadderFight& fight) {
    enum Result { ChallengerLost = 1, ChallengerWon = 2 };
    ByteWriter out;
    out.integer(fight.id);
    // The challenger is written first, whoever asks for the record.
    for (const LadderFight::Side* side : {&fight.challenger, &fight.challenged}) {
        out.integer(side->player);
        out.text(side->name);
        out.integer(side->rank);
    }
    out.byte(fight.isWon ? ChallengerWon : ChallengerLost);
    out.integer(static_cast<int32_t>(fight.time / 1000));
    return out;
}

void showFightAgain(int32_t id, const Player& player, const World& world, Reply& reply) {
    // Searches the player's own fights, so the id of a fight between others is answered like a
    // forgotten one.
    const std::vector<const LadderFight*> fights = fightsOf(player.id, world);
    const auto fight = std::ranges::find(fights, id, &LadderFight::id);
    if (fight == fights.end()) return reply.fail(LadderTold, "那场战斗太久了，已经没人记得了。");
    // Each side has its own film, and the player gets the one in which he stands on side 2.
    const bool wasChallenger = (*fight)->challenger.player == player.id;
    const LadderFight::Side& side = wasChallenger ? (*fight)->challenger : (*fight)->challenged;
    succeed(ShowFightAgain, reply).section(unpackFilm(side.film));
}

}  // namespace

void climbLadder(const Request& request, Player& player, World& world, Reply& reply) {
    // Both calls come before the operation is chosen, because the code behind it reads player.rank
    // and expects the player to have his place on the ladder.
    beginWeekOfLadder(world);
    joinLadder(player, world);
    switch (request.integer<int32_t>(1)) {
        case ShowOpponents:
            return showOpponents(player, world, reply);
        case Challenge:
            return challengeForRank(request.integer<int32_t>(2), player, world, reply);
        case ShowFights:
            return addList(succeed(ShowFights, reply), fightsOf(player.id, world),
                           [](const LadderFight* fight) { return fightRecord(*fight); });
        case ShowBest:
            return showBest(player, world, reply);
        case ShowFightAgain:
            return showFightAgain(request.integer<int32_t>(2), player, world, reply);
        default:
            throw Malformed("the ladder has no such page");
    }
}

}  // namespace services
