/*
 * Plays the ladder and the world boss through text requests, and tests the functions behind the
 * ladder directly on a World. The request tests use ask(), which gives readable notes, or
 * m_visitor->ask(), whose raw reply told() searches for one control. A Wire is read from front to
 * back, so the order of the reads has to match the layout of the answer, even for fields that no
 * test looks at.
 */
#include "services/Ladder.h"

#include "services/Newcomer.h"
#include "services/World.h"
#include "services/fights/Fight.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

using LadderRequests = VisitorTest;
using WorldBoss = VisitorTest;

/// What the ladder answers, or the world boss, without what comes before it.
Wire told(const std::string& reply, int64_t id) {
    // Every control is cut out as a section of its own, so one with another id can be dropped half
    // read without losing the start of the next.
    Wire in(reply);
    for (int64_t controls = in.number(2); controls > 0; controls--) {
        Wire control = in.section();
        if (control.number(2) != id) continue;
        // Steps over the header, so that the caller's first read meets the answer's own fields.
        EXPECT_EQ(control.number(2), 0);
        control.text();
        control.number(1);
        return control;
    }
    // This fails the test without ending it; the caller reads on in an empty Wire.
    ADD_FAILURE() << "nobody answers";
    return Wire("");
}

Wire ladderTold(const std::string& reply) {
    constexpr int64_t kLadderTold = 53;
    return told(reply, kLadderTold);
}

// Takes the list by reference, so the caller's Wire stands behind it afterwards. Only the first
// number of an entry is the rank; section() has already stepped over the rest.
std::vector<int64_t> ranksIn(Wire& list) {
    std::vector<int64_t> ranks;
    for (int64_t entries = list.number(2); entries > 0; entries--) ranks.push_back(list.section().number(2));
    return ranks;
}

/// The number of the side that has won. Each client's own player stands on side 2.
int64_t resultOf(Wire film) {
    // Holds the last control once the loop is done, and that one must be the 110 with the outcome.
    Wire last = film;
    for (int64_t controls = film.number(2); controls > 0; controls--) last = film.section();
    EXPECT_EQ(last.number(2), 110);
    return last.number(1);
}

void makeStrong(Player& player) {
    player.level = 60;
}

}  // namespace

TEST_F(LadderRequests, LetTheWinnerTakeTheOthersRank) {
    enter(makeStrong);
    Wire opponents = ladderTold(m_visitor->ask("55:1"));
    EXPECT_EQ(opponents.number(4), 0) << "challenges today";
    EXPECT_THAT(ranksIn(opponents), ElementsAre(20, 21, 22, 23, 24));
    // 0 and 19 lie beyond the five that were offered, 25 is the player's own rank and 26 is behind
    // him.
    for (const char* rank : {"0", "19", "25", "26"})
        EXPECT_THAT(ask("55:2:" + std::string(rank)), ElementsAre(StartsWith("53 no"), "53 yes "))
            << "with the new opponents, for rank " << rank;

    const std::string reply = m_visitor->ask("55:2:20");
    EXPECT_THAT(notes::of(reply), Contains(testing::AllOf(StartsWith("101"), testing::HasSubstr(" 40=20"),
                                                          testing::HasSubstr(" 42=20"))));
    Wire won = ladderTold(reply);
    // Read as text and not as a section, to compare it below with the film that 55:7 returns.
    const std::string film = won.text(4);
    EXPECT_EQ(resultOf(Wire(film)), services::Fight::Side2Won);
    EXPECT_GT(won.section().number(4), 0) << "experience";

    Wire fights = ladderTold(m_visitor->ask("55:4"));
    ASSERT_EQ(fights.number(2), 1);
    const std::string id = std::to_string(fights.section().number(4));
    EXPECT_EQ(ladderTold(m_visitor->ask("55:7:" + id)).text(4), film);
    EXPECT_THAT(ask("55:7:99"), ElementsAre(StartsWith("53 no")));
    opponents = ladderTold(m_visitor->ask("55:1"));
    EXPECT_EQ(opponents.number(4), 1);
    // From rank 20 the five ahead of him are 20 - 5 = 15 up to 19.
    EXPECT_THAT(ranksIn(opponents), ElementsAre(15, 16, 17, 18, 19));
}

TEST_F(LadderRequests, ShowTheChallengedPlayerTheFightFromHisSide) {
    enter();
    ladderTold(m_visitor->ask("55:1"));
    // He joins after the visitor and so gets 26; his victory over rank 25 exchanges the two.
    m_services.settle("栗子", makeStrong);
    Visitor challenger(m_services, "栗子");
    ladderTold(challenger.ask("55:1"));
    Wire won = ladderTold(challenger.ask("55:2:25"));
    EXPECT_EQ(resultOf(won.section()), services::Fight::Side2Won);

    EXPECT_THAT(ask("13:0"), testing::IsSupersetOf({"101 40=26", "127 op 1: 1"}));
    Wire fights = ladderTold(m_visitor->ask("55:4"));
    ASSERT_EQ(fights.number(2), 1);
    const std::string id = std::to_string(fights.section().number(4));
    // The same fight with the sides exchanged: the loser, too, stands on side 2 of his own film,
    // so side 1 has won it.
    EXPECT_EQ(resultOf(ladderTold(m_visitor->ask("55:7:" + id)).section()), services::Fight::Side1Won);
}

TEST(Ladders, BeginAnewOnMonday) {
    services::World world("resources", packedWorld(), {});
    settleResidents(world);
    Player& player = settle(world, "小麦", makeStrong);
    beginWeekOfLadder(world);
    joinLadder(player, world);
    Player& best = *playersOnLadder(world).front();
    std::swap(best.rank, player.rank);

    beginWeekOfLadder(world);
    EXPECT_EQ(player.rank, 1) << "it is the same week";
    // With a beginning in an earlier week the next call starts anew. The player drops to 0, which
    // means off the ladder until he joins again, while the resident has a rank at once.
    world.accounts.commons.ladder.begin = services::beginOfWeek(-1);
    beginWeekOfLadder(world);
    EXPECT_EQ(player.rank, 0);
    EXPECT_EQ(best.rank, 1);
    joinLadder(player, world);
    EXPECT_EQ(player.rank, world.residents.people.size() + 1);

    // The gap closes, and the player behind it moves up by one.
    leaveLadder(best, world);
    EXPECT_EQ(player.rank, world.residents.people.size());
}

TEST(Ladders, RememberTheLastFightsOfEach) {
    services::World world("resources", packedWorld(), {});
    enum { Busy = 1, Quiet = 2 };
    keepFight({.challenger = {.player = Busy, .film = "a"}, .challenged = {.player = Quiet, .film = "a"}},
              world);
    // With the first fight the ids run from 1 to 21. Busy is left with 15, the newest in front,
    // but fight 1 stays for the sake of Quiet, which makes 15 + 1 = 16.
    for (int i = 0; i < 20; i++) keepFight({.challenger = {.player = Busy, .film = "a"}}, world);
    EXPECT_EQ(services::fightsOf(Busy, world).size(), 15);
    EXPECT_EQ(services::fightsOf(Busy, world).front()->id, 21);
    EXPECT_EQ(services::fightsOf(Quiet, world).size(), 1);
    EXPECT_EQ(world.accounts.commons.ladder.fights.size(), 16);
}

TEST_F(WorldBoss, SleepsThroughTenRoundsAndCountsThem) {
    constexpr int kTown = 1009, kDragon = 309;
    enter([](Player& player) {
        player.level = 30;
        player.map = kTown;
    });
    const services::World world("resources", packedWorld(), "");
    const auto& npcs = world.maps.at(kTown).npcs;
    // The request names the NPC by its position in the map's list, not by its id.
    const auto dragon = std::ranges::find(npcs, kDragon, &pack::Map::PlacedNpc::id) - npcs.begin();
    EXPECT_THAT(ask("17:0:1010:" + std::to_string(dragon)), Contains(StartsWith("13 yes")));
    std::vector<std::string> news;
    for (int round = 0; round < 10; round++) {
        // Looks at the answer to the round before, so the ten passes cover rounds 0 to 8; the last
        // answer is checked after the loop.
        EXPECT_THAT(news, testing::Not(Contains(StartsWith("110")))) << round;
        news = ask("18:" + std::to_string(round) + "::");
    }
    EXPECT_THAT(news, Contains("110 4")) << "time is over";

    constexpr int64_t kRankingTold = 60;
    Wire ranking = told(m_visitor->ask("62:1"), kRankingTold);
    const int64_t own = ranking.number(4);
    EXPECT_GT(own, 0);
    std::vector<int64_t> damages;
    for (int64_t entries = ranking.number(2); entries > 0; entries--) {
        Wire entry = ranking.section();
        // Places count from 1, and the size is still that of the entries before this one.
        EXPECT_EQ(entry.number(2), damages.size() + 1);
        entry.number(4);
        entry.text();
        entry.take(3);
        damages.push_back(entry.number(4));
    }
    EXPECT_THAT(damages, Contains(own));
    EXPECT_TRUE(std::ranges::is_sorted(damages, std::ranges::greater()));
}
