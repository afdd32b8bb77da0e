/*
 * Plays the life of a team through visitors who send requests to running servers, from the first
 * invitation to the end, and tests two cases directly on a World, where the clocks can be set
 * back. Whoever asks gets his answer, and in front of it whatever has been waiting for him; what
 * others learn of it waits until they ask themselves. So the tests collect old news before a step
 * and compare exact lists after it. The order of joining matters, since it decides who leads next.
 */
#include "services/Teams.h"

#include <memory>

#include "services/Newcomer.h"
#include "services/fights/Muster.h"
#include "services/requests/Requests.h"
#include "tests/PackedWorld.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/Patience.h"

using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

/// Three players on the map where everybody arrives.
class Teams : public testing::Test {
protected:
    Teams() {
        for (Visitor* visitor : {&m_leader, &m_second, &m_third}) visitor->ask("13:0");  // who has come
    }

    static std::vector<std::string> ask(Visitor& visitor, const std::string& request) {
        return notes::of(visitor.ask(request));
    }
    // Asking takes the news away: a second call right after the first finds nothing, unless
    // something has happened in between.
    static std::vector<std::string> news(Visitor& visitor) { return ask(visitor, "0"); }
    static std::string idOf(const Visitor& visitor) { return std::to_string(visitor.player); }

    // The question has to come first, as a yes to someone who hasn't asked is refused. What the
    // visitor and bystanders hear of it stays waiting, so callers collect it before they compare
    // exact lists.
    static void invite(Visitor& visitor, Visitor& other) {
        visitor.ask("22:2:" + idOf(other));
        EXPECT_THAT(ask(other, "22:4:" + idOf(visitor)), Contains(StartsWith("19 yes")));
    }

    /// The number of the only team on the visitor's map.
    static std::string teamNear(Visitor& visitor) {
        // The reply begins with how many sections it has, and the last one is the world: of three,
        // the loop skips two. In it the teams come behind the players, whose sections have to be
        // passed one by one. Several teams give "none" too.
        Wire reply(visitor.ask("12"));
        for (int64_t news = reply.number(2); news > 1; news--) reply.section();
        Wire world = reply.section();
        world.take(6);
        world.section();
        for (int64_t players = world.number(2); players > 0; players--) world.section();
        return world.number(2) == 1 ? std::to_string(world.section().number(4)) : "none";
    }

    const services::Services m_services{{.world = packedWorld()}};
    Visitor m_leader{m_services, "小麦"};
    Visitor m_second{m_services, "栗子"};
    Visitor m_third{m_services, "橡果"};
    // Members are initialised in the order of their declaration, so this has to stay below the
    // visitors whose numbers it reads.
    const std::string m_members = " " + idOf(m_leader) + " " + idOf(m_leader) + " " + idOf(m_second);
};

}  // namespace

// An invitation is 22:2, answered by the invited with 22:4; an application is 22:1 with the team's
// number, answered by the leader with 22:3. Either way the first step merely puts a question to
// the other side, and the team changes with the second.
TEST_F(Teams, TakeInWhoIsInvitedAndWhoApplies) {
    EXPECT_THAT(ask(m_leader, "22:2:" + idOf(m_second)), ElementsAre(StartsWith("19 yes")));
    EXPECT_THAT(news(m_second), ElementsAre("113 2 of " + idOf(m_leader)));
    EXPECT_THAT(ask(m_second, "22:4:" + idOf(m_third)), ElementsAre(StartsWith("19 no"))) << "nobody asked";
    EXPECT_THAT(ask(m_second, "22:4:" + idOf(m_leader)),
                ElementsAre("112 op 1" + m_members, StartsWith("19 yes")));
    EXPECT_THAT(news(m_leader), ElementsAre("112 op 1" + m_members, "132 栗子加入了队伍。"));
    EXPECT_THAT(news(m_third), ElementsAre("112 op 1" + m_members));
    EXPECT_THAT(ask(m_leader, "22:2:" + idOf(m_second)), ElementsAre(StartsWith("19 no"))) << "is in one";

    EXPECT_THAT(ask(m_third, "22:1:" + teamNear(m_third)), ElementsAre(StartsWith("19 yes")));
    EXPECT_THAT(news(m_leader), ElementsAre("113 3 of " + idOf(m_third)));
    const std::string all = "112 op 1" + m_members + " " + idOf(m_third);
    EXPECT_THAT(ask(m_leader, "22:3:" + idOf(m_third)), ElementsAre(all, StartsWith("19 yes")));
    EXPECT_THAT(ask(m_leader, "22:3:" + idOf(m_third)), ElementsAre(StartsWith("19 no"))) << "asked once";
    EXPECT_THAT(news(m_third), ElementsAre(all, "132 你加入了队伍。"));
    EXPECT_THAT(news(m_second), ElementsAre(all, "132 橡果加入了队伍。"));
}

TEST_F(Teams, GoWhereTheirLeaderGoes) {
    invite(m_leader, m_second);
    news(m_leader);
    news(m_third);

    m_second.ask("9:65602537:20:24");
    EXPECT_THAT(news(m_third), ElementsAre()) << "his steps would move the whole team";
    EXPECT_THAT(ask(m_second, "10:0:1006:21:44"), ElementsAre(StartsWith("8 no ")));
    EXPECT_THAT(ask(m_second, "25:2"), ElementsAre(StartsWith("22 no")));
    m_leader.ask("9:65602537:20:24");
    EXPECT_THAT(news(m_third), ElementsAre("106 " + idOf(m_leader)));
    news(m_second);

    EXPECT_THAT(ask(m_leader, "10:0:1006:21:44"), ElementsAre("8 yes", "104 1006 at 21,44"));
    const std::string world = m_second.ask("0");
    EXPECT_THAT(notes::of(world), ElementsAre("8 yes", "104 1006 at 21,44"));
    // The reply ends with the place the leader has jumped to: 03EE is 1006, written twice, and 15
    // and 2C are 21 and 44.
    EXPECT_EQ(hex(world.substr(world.size() - 10)), "0000000003EE03EE152C");
    EXPECT_THAT(news(m_third), ElementsAre("105", "105"));
    EXPECT_NE(teamNear(m_second), "none");
    EXPECT_EQ(teamNear(m_third), "none");
}

TEST_F(Teams, DisturbNobodyWithTheSameQuestionAgain) {
    for (int times = 0; times < 3; times++)
        EXPECT_THAT(ask(m_leader, "22:2:" + idOf(m_second)), ElementsAre(StartsWith("19 yes")));
    EXPECT_THAT(news(m_second), ElementsAre("113 2 of " + idOf(m_leader)));
}

TEST_F(Teams, TellWhoSleepsWhereHeIsNowAlone) {
    invite(m_leader, m_second);
    // The second doesn't ask between the jumps, which lead to 1006, to 1001 and to 1006 again. He
    // is to hear of the last arrival alone, not of each map the team has left.
    for (const char* jump : {"10:0:1006:21:44", "10:0:1001:20:24", "10:0:1006:21:44"})
        ASSERT_THAT(ask(m_leader, jump), Contains("8 yes"));
    EXPECT_THAT(news(m_second), ElementsAre("8 yes", "104 1006 at 21,44"));
}

TEST_F(Teams, ChangeTheirLeaderAndEnd) {
    invite(m_leader, m_second);
    invite(m_leader, m_third);
    news(m_leader);
    news(m_second);
    const std::string team = teamNear(m_leader);

    // A mere member is refused with each of these. The last one is wrapped in std::string because
    // the elements of the list need one common type.
    for (const std::string& request :
         {"22:6:" + idOf(m_third), "22:7:" + idOf(m_third), "22:10:" + team, std::string("22:5:1")})
        EXPECT_THAT(ask(m_second, request), ElementsAre(StartsWith("19 no"))) << request;

    EXPECT_THAT(ask(m_leader, "22:7:" + idOf(m_second)),
                ElementsAre("112 op 7 " + idOf(m_second), StartsWith("19 yes")));
    EXPECT_THAT(ask(m_second, "22:6:" + idOf(m_leader)),
                ElementsAre("112 op 7 " + idOf(m_second), "132 你当上了队长。", "112 op 3 " + idOf(m_leader),
                            StartsWith("19 yes")));
    EXPECT_THAT(news(m_leader),
                ElementsAre("112 op 3 " + idOf(m_leader), "132 栗子请你先离队了，下次再一起玩吧。"));
    // The old leader comes back behind the third. So when the second goes, the third has been
    // there longer and becomes the leader.
    invite(m_second, m_leader);
    news(m_third);

    m_second.ask("6");
    EXPECT_THAT(news(m_third), ElementsAre("112 op 7 " + idOf(m_third), "132 你当上了队长。",
                                           "112 op 3 " + idOf(m_second), "132 栗子离开了队伍。", "105"));
    EXPECT_THAT(ask(m_third, "22:10:" + team),
                ElementsAre("112 op 8 " + idOf(m_third), StartsWith("19 yes")));
    EXPECT_THAT(news(m_leader), Contains("132 队伍解散了。"));
    EXPECT_EQ(teamNear(m_leader), "none");
}

TEST_F(Teams, TellWhoIsSentAwayFromTwoWhoDidIt) {
    invite(m_leader, m_second);
    news(m_second);
    // One who is left alone is no team, so the note is op 8 here and not op 3. The words still
    // have to name who sent him away.
    ask(m_leader, "22:6:" + idOf(m_second));
    EXPECT_THAT(news(m_second),
                ElementsAre("112 op 8 " + idOf(m_second), "132 小麦请你先离队了，下次再一起玩吧。"));
}

TEST_F(Teams, DontFightEachOther) {
    invite(m_leader, m_second);
    for (const auto& [who, whom] : {std::pair(&m_leader, &m_second), {&m_second, &m_leader}})
        EXPECT_THAT(ask(*who, "23:1:" + idOf(*whom)), Contains("20 no 你们是队友，不能切磋。"));
}

TEST_F(Teams, HearOnceThatALineIsLostAndThatItsOwnerIsBack) {
    // The servers may notice a lost line a little later, so the news are asked for until some
    // come. They are kept within the condition, since asking again would find them gone.
    const auto expectToMissHim = [&] {
        std::vector<std::string> heard;
        EXPECT_TRUE(comesTrue([&] { return !(heard = news(m_leader)).empty(); }));
        EXPECT_THAT(heard, ElementsAre("105", "132 榛子掉线了，希望很快就回来。"));
        EXPECT_THAT(news(m_leader), ElementsAre());
    };
    auto first = std::make_unique<Visitor>(m_services, "榛子");
    invite(m_leader, *first);
    news(m_leader);
    first.reset();
    expectToMissHim();
    Visitor second(m_services, "榛子");
    EXPECT_THAT(news(m_leader), ElementsAre("132 榛子回来啦！", "105"));
    EXPECT_THAT(news(m_leader), ElementsAre());

    // The second writes this request, but others send it. The first PlainClient is a temporary
    // whose line ends with the statement, so he is missed again although the second still exists.
    // The same text on a new line has to count as a return.
    const std::string unanswered = second.request("13:0");
    PlainClient(m_services.gamePort()).ask(unanswered);
    expectToMissHim();
    PlainClient third(m_services.gamePort());
    third.ask(unanswered);
    EXPECT_THAT(news(m_leader), ElementsAre("132 榛子回来啦！", "105")) << "he has only repeated himself";
}

TEST(TeamsOfAbsentPlayers, GoOnWithoutThemAfterAMinute) {
    services::World world("resources", packedWorld(), "");
    const auto enter = [&](const char* name) {
        services::Player& player = settle(world, name, [](services::Player&) {});
        world.connection++;
        world.enter(player);
        return &player;
    };
    services::Player* leader = enter("小麦");
    services::Player* second = enter("栗子");
    services::Player* third = enter("橡果");
    joinTeam(*second, *leader, world);
    joinTeam(*third, *leader, world);

    services::Session* gone = world.playerInTheGame(leader->id).session;
    gone->connection = 0;
    // 50 seconds are still within the minute; the 20 more below make 70, and the leader loses his
    // place to the second, who joined before the third.
    gone->goneSince = services::now() - 50'000;
    leaveAbsentBehind(world);
    EXPECT_EQ(second->team->leader, leader->id);
    gone->goneSince -= 20'000;
    leaveAbsentBehind(world);
    EXPECT_EQ(leader->team, nullptr);
    EXPECT_EQ(second->team->leader, second->id);
    remove(*third, world);
    EXPECT_EQ(second->team, nullptr) << "nobody is a team alone";
}

TEST(FightsOfSeveral, GoOnWithoutThoseWhoDecideNothing) {
    services::World world("resources", packedWorld(), "");
    services::Party party;
    for (const char* name : {"小麦", "栗子"}) {
        party.push_back(&settle(world, name, [](services::Player&) {}));
        world.connection++;
        world.enter(*party.back());
    }
    const auto fight = std::make_shared<services::Fight>(muster(party, world.groups.at(1), world));
    for (services::Player* player : party) player->fight = fight;

    // Nobody decides anything here. 20 seconds after the show the round still waits; with the 10
    // more below it is played without them.
    fight->shownUntil = services::now() - 20'000;
    playWhenDecided(fight, world);
    EXPECT_EQ(fight->round, 0) << "their clocks may be a little slow";
    fight->shownUntil -= 10'000;
    playWhenDecided(fight, world);
    EXPECT_EQ(fight->round, 1);
}
