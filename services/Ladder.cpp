/*
 * Keeps the weekly ranking and the fights for it. A rank lies in the player itself, 0 meaning not
 * on the ladder, while the week's Monday and the fights are shared through
 * world.accounts.commons.ladder. Joining appends a player behind the last rank, and leaving closes
 * the gap. Recordings of fights are turned into text by packFilm and back into bytes by
 * unpackFilm.
 */
#include "services/Ladder.h"

#include <Poco/Base64Decoder.h>
#include <Poco/Base64Encoder.h>
#include <Poco/DeflatingStream.h>
#include <Poco/InflatingStream.h>
#include <Poco/StreamCopier.h>

#include <algorithm>
#include <ctime>
#include <map>
#include <ranges>
#include <sstream>

#include "services/Progress.h"
#include "services/World.h"

namespace services {

namespace {

constexpr size_t kFightsOfEach = 15;  // as many as the client lists

/// The player's client hears of the new rank with the next reply.
void setRank(Player& player, int32_t rank, World& world) {
    // The new rank goes into a copy, so that become gets the old and the new state side by side.
    Player after = player;
    after.rank = rank;
    Reply news;
    become(player, std::move(after), world, news);
    world.tell(player, news);
}

bool hasFought(int32_t player, const LadderFight& fight) {
    return fight.challenger.player == player || fight.challenged.player == player;
}

}  // namespace

int64_t beginOfWeek(int weeksFromNow) {
    constexpr int kDaysOfWeek = 7;
    const std::tm day = localTime();
    // tm_wday is 0 on Sunday, so this gives 0 for Monday and 6 for Sunday.
    const int sinceMonday = (day.tm_wday + kDaysOfWeek - 1) % kDaysOfWeek;
    std::tm monday{};
    monday.tm_year = day.tm_year;
    monday.tm_mon = day.tm_mon;
    // The day may lie outside the month, as mktime carries it over: Wednesday the 1st gives 1 - 2
    // = -1, which is the last day but one of the month before.
    monday.tm_mday = day.tm_mday - sinceMonday + weeksFromNow * kDaysOfWeek;
    // Lets mktime find out whether summer time holds on that Monday, which may differ from today.
    monday.tm_isdst = -1;
    return int64_t{std::mktime(&monday)} * 1000;
}

void beginWeekOfLadder(World& world) {
    Ladder& ladder = world.accounts.commons.ladder;
    const int64_t monday = beginOfWeek(0);
    if (ladder.begin == monday) return;
    const bool isFirstWeek = ladder.begin == 0;
    ladder.begin = monday;
    // Without an earlier week there is nothing to end, so the ranks stay as they are.
    if (isFirstWeek) return;
    for (Player* player : playersOnLadder(world)) setRank(*player, 0, world);
    int32_t rank = 0;
    // A resident without a player uses up no rank, so the numbers have no gaps.
    for (const Resident& resident : world.residents.people)
        if (Player* player = world.accounts.player(resident.id)) player->rank = ++rank;
}

std::vector<Player*> playersOnLadder(World& world) {
    std::vector<Player*> players =
        world.accounts.playersWho([](const Player& player) { return player.rank != 0; });
    std::ranges::sort(players, {}, &Player::rank);
    return players;
}

void joinLadder(Player& player, World& world) {
    if (player.rank == 0) setRank(player, world.accounts.lastRank() + 1, world);
}

void leaveLadder(Player& player, World& world) {
    if (player.rank == 0) return;
    // Must run before the player's own rank is cleared, as it compares with that. When rank 3 of 5
    // leaves, 4 becomes 3 and 5 becomes 4.
    for (Player* other : playersOnLadder(world))
        if (other->rank > player.rank) setRank(*other, other->rank - 1, world);
    player.rank = 0;
}

void keepFight(LadderFight fight, World& world) {
    Ladder& ladder = world.accounts.commons.ladder;
    fight.id = ++ladder.lastFight;
    ladder.fights.push_back(std::move(fight));

    std::map<int32_t, size_t> kept;  // by player, the last ones first
    const auto isWanted = [&](const LadderFight::Side& side) {
        return !side.film.empty() && kept[side.player]++ < kFightsOfEach;
    };
    std::vector<LadderFight> wanted;
    for (LadderFight& each : ladder.fights | std::views::reverse) {
        // Both sides are asked before the test, since a short-circuited call would leave the
        // second player's fight uncounted. One side that wants the fight is enough to keep it.
        const bool isChallengers = isWanted(each.challenger), isChallengeds = isWanted(each.challenged);
        if (isChallengers || isChallengeds) wanted.push_back(std::move(each));
    }
    std::ranges::reverse(wanted);
    ladder.fights = std::move(wanted);
}

// Cuts off at the limit again, because a fight kept for one player may be beyond the other's last
// 15. The pointers lead into the ladder's list and end with the next keepFight.
std::vector<const LadderFight*> fightsOf(int32_t player, const World& world) {
    std::vector<const LadderFight*> fights;
    for (const LadderFight& fight : world.accounts.commons.ladder.fights | std::views::reverse)
        if (fights.size() < kFightsOfEach && hasFought(player, fight)) fights.push_back(&fight);
    return fights;
}

std::string packFilm(const ByteWriter& bytes) {
    std::ostringstream film;
    Poco::Base64Encoder letters(film);
    letters.rdbuf()->setLineLength(0);
    Poco::DeflatingOutputStream small(letters, Poco::DeflatingStreamBuf::STREAM_ZLIB);
    small << bytes.bytes();
    // The order matters: closing the compressor pushes its last bytes into the encoder, which then
    // writes its own last letters.
    small.close();
    letters.close();
    return film.str();
}

ByteWriter unpackFilm(const std::string& film) {
    std::istringstream letters(film);
    Poco::Base64Decoder small(letters);
    Poco::InflatingInputStream stream(small, Poco::InflatingStreamBuf::STREAM_ZLIB);
    std::string all;
    Poco::StreamCopier::copyToString(stream, all);
    ByteWriter bytes;
    bytes.raw(all);
    return bytes;
}

}  // namespace services
