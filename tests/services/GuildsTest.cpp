/*
 * Checks guilds from their founding to their end, as three players see them in replies and news.
 * The fixture gives the leader what he needs, brings all three in and founds guild 12. Requests
 * that start with 58 and an operation then act on the guilds, and control 56 says yes or no. News
 * waits for a player until his next request, so it has to be fetched before a reply is compared in
 * full. The last test works on a World without servers.
 */
#include "services/Guilds.h"

#include <gmock/gmock.h>

#include "services/Newcomer.h"
#include "services/requests/Requests.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

constexpr int32_t kStone = 35000000, kWood = 35000001, kGuildTag = 60000005;

/// Three players on the map where everybody arrives. The first one founds the guild "麦田".
class Guilds : public VisitorTest {
protected:
    Guilds() {
        // Settled before the visitors come in, so that the leader enters with these things. The
        // slots are fixed because the notes name them, as in "102 less in 20: 60".
        m_services.settle("小麦", [](Player& player) {
            player.diamonds = 1000;
            player.items = {{.slot = 20, .id = kStone, .count = 60},
                            {.slot = 21, .id = kWood, .count = 40},
                            {.slot = 22, .id = kGuildTag}};
        });
        for (const char* name : {"小麦", "栗子", "橡果"}) m_people.emplace_back(m_services, name);
        // Each one hears that others have come; fetching that here keeps it out of the exact
        // comparison below.
        for (Visitor& visitor : m_people) visitor.ask("13:0");  // who has come
        // The new guild has number 12 and its founder title 1. Later requests rely on this 12, as
        // 58:10:12 does.
        EXPECT_THAT(ask(leader(), "58:1:" + hex("麦田")),
                    ElementsAre("141 " + idOf(leader()) + " in 12 as 1", "56 yes "));
        for (Visitor& visitor : m_people) news(visitor);
    }

    static std::vector<std::string> ask(Visitor& visitor, const std::string& request) {
        return notes::of(visitor.ask(request));
    }
    static std::vector<std::string> news(Visitor& visitor) { return ask(visitor, "0"); }
    static std::string idOf(const Visitor& visitor) { return std::to_string(visitor.player); }

    /// What is behind the result, its text and the operation.
    static Wire answer(Visitor& visitor, const std::string& request) {
        // only() expects the four bytes of the request's number, which ask() leaves out.
        Wire reply = Visitor::only("0000" + visitor.ask(request), 56);
        EXPECT_EQ(reply.text(), "");
        reply.number(1);
        return reply;
    }
    /// How many entries this page has, and how many there are in all.
    static std::pair<int, int> countOn(Visitor& visitor, const std::string& request) {
        Wire list = answer(visitor, request);
        const int64_t rows = list.number(2);
        // The rows are skipped one by one, because the total stands behind the last of them.
        for (int64_t row = 0; row < rows; row++) list.section();
        return {static_cast<int>(rows), static_cast<int>(list.number(4))};
    }

    // Takes a player in the usual way: he applies to guild 12, and the leader agrees. The leader
    // fetches the news of the application first, or it would come before the two notes that are
    // compared. At the end everybody's news is fetched, so that tests can compare whole replies.
    void admit(Visitor& visitor) {
        ask(visitor, "58:10:12");
        news(leader());
        EXPECT_THAT(ask(leader(), "58:11:" + idOf(visitor)),
                    ElementsAre("141 " + idOf(visitor) + " in 12 as 9", "56 yes "));
        for (Visitor& each : m_people) news(each);
    }

    Visitor& leader() { return m_people.front(); }
    Visitor& second() { return *std::next(m_people.begin()); }
    Visitor& third() { return m_people.back(); }

    // A list, because leader(), second() and third() hand out references, and its elements stay
    // where they are.
    std::list<Visitor> m_people;
};

}  // namespace

TEST_F(Guilds, TakeInWhoAppliesWhenAnElderAgrees) {
    EXPECT_THAT(ask(second(), "58:1:" + hex("麦田")), ElementsAre(StartsWith("56 no"))) << "taken";
    EXPECT_THAT(ask(second(), "58:1:" + hex("一<b>")), ElementsAre(StartsWith("56 no"))) << "markup";
    EXPECT_THAT(ask(second(), "58:1:" + hex("一二三四五六七八九")), ElementsAre(StartsWith("56 no")));

    EXPECT_THAT(ask(second(), "58:10:12"), ElementsAre("56 yes "));
    EXPECT_THAT(ask(second(), "58:10:12"), ElementsAre(StartsWith("56 no"))) << "once is enough";
    ask(third(), "58:10:12");
    // One note for each of the two applications.
    EXPECT_THAT(news(leader()), ElementsAre("137 9", "137 9"));
    EXPECT_EQ(countOn(leader(), "58:9:1"), std::pair(2, 2));
    EXPECT_EQ(countOn(second(), "58:9:1"), std::pair(0, 0)) << "he has no say in it";

    EXPECT_THAT(ask(second(), "58:11:" + idOf(third())), ElementsAre(StartsWith("56 no")));
    const std::string joined = "141 " + idOf(second()) + " in 12 as 9";
    EXPECT_THAT(ask(leader(), "58:11:" + idOf(second())), ElementsAre(joined, "56 yes "));
    EXPECT_THAT(news(second()), ElementsAre(joined, "127 op 1: 2")) << "a letter bids him welcome";
    EXPECT_THAT(news(third()), ElementsAre(joined));
    EXPECT_THAT(ask(leader(), "58:12:" + idOf(third())), ElementsAre("56 yes "));
    EXPECT_THAT(news(third()), ElementsAre("127 op 1: 2")) << "a letter tells him, too";
    EXPECT_THAT(ask(leader(), "58:12:" + idOf(third())), ElementsAre(StartsWith("56 no"), "56 yes "))
        << "who still sees him gets the list as it is";
    // Both applications are settled, one by joining and one by a refusal, which leaves two
    // members.
    EXPECT_EQ(countOn(leader(), "58:9:1"), std::pair(0, 0));
    EXPECT_EQ(countOn(leader(), "58:8:1"), std::pair(2, 2));
}

TEST_F(Guilds, FollowTheirLeaderAndElders) {
    admit(second());
    admit(third());
    const std::string a = idOf(leader()), b = idOf(second()), c = idOf(third());
    // A member with title 9 is refused each of these, while the same operations work further down
    // for players with a higher title.
    for (const std::string& request : {"58:15:" + c + ":2", "58:14:" + c, "58:4:" + hex("嗨")})
        EXPECT_THAT(ask(second(), request), ElementsAre(StartsWith("56 no"))) << request;
    EXPECT_THAT(ask(leader(), "58:2"), ElementsAre(StartsWith("56 no")));
    // The leader can't leave while he has title 1; he has to hand it on first, as he does below.
    EXPECT_THAT(ask(leader(), "58:13"), ElementsAre(StartsWith("56 no")));

    ask(leader(), "58:15:" + b + ":2");
    EXPECT_THAT(news(second()), ElementsAre("141 " + b + " in 12 as 2", "127 op 1: 3"));
    EXPECT_THAT(ask(second(), "58:14:" + a), ElementsAre(StartsWith("56 no")));
    EXPECT_THAT(ask(second(), "58:14:" + c), ElementsAre("141 " + c + " in none", "56 yes "));
    EXPECT_THAT(news(third()), Contains("127 op 1: 3"));
    // Giving title 1 hands over the lead, and the former leader gets title 2. The first note is
    // about the third player, who was put out just before; it was still waiting for the leader.
    EXPECT_THAT(ask(leader(), "58:15:" + b + ":1"),
                ElementsAre("141 " + c + " in none", "141 " + b + " in 12 as 1", "141 " + a + " in 12 as 2",
                            "56 yes "));
    EXPECT_THAT(ask(leader(), "58:13"), ElementsAre("141 " + a + " in none", "56 yes "));

    EXPECT_THAT(ask(second(), "58:4:" + hex("好")), Contains("56 yes "));
    EXPECT_THAT(ask(second(), "58:4:"), ElementsAre(StartsWith("56 no")));
}

TEST_F(Guilds, BuildWithWhatTheirMembersGive) {
    EXPECT_THAT(ask(leader(), "58:16:1:2"), ElementsAre(StartsWith("56 no"))) << "nobody has given anything";
    // Nothing at all, less than nothing, 61 stones out of 60 and 1001 diamonds out of 1000.
    for (const char* gift : {"58:3:0:0:0", "58:3:-1:40:0", "58:3:61:0:0", "58:3:0:0:1001"})
        EXPECT_THAT(ask(leader(), gift), ElementsAre(StartsWith("56 no"))) << gift;
    // The gift is 60 stones, 40 wood and 100 diamonds, which leaves 900 of the 1000.
    EXPECT_THAT(ask(leader(), "58:3:60:40:100"),
                ElementsAre("102 less in 20: 60", "102 less in 21: 40", "101 6=900 43=150", "56 yes "));

    // The hall has level 1, so 3 would skip a level.
    EXPECT_THAT(ask(leader(), "58:16:1:3"), ElementsAre(StartsWith("56 no"), "56 yes "))
        << "with the buildings as they are";
    EXPECT_THAT(ask(leader(), "58:16:2:2"), ElementsAre(StartsWith("56 no"))) << "above the main hall";
    EXPECT_THAT(ask(leader(), "58:16:1:2"), ElementsAre("56 yes "));
    EXPECT_THAT(ask(leader(), "58:16:1:3"), Contains(StartsWith("56 no"))) << "they are still at it";

    Wire own = answer(leader(), "58:5");
    Wire guild = own.section();
    guild.number(4);
    EXPECT_EQ(guild.text(), "麦田");
    EXPECT_EQ(guild.number(1), 1) << "until the work is done";
    // The stores still show the whole gift of stone, wood and diamonds after the work has been
    // ordered.
    EXPECT_EQ(guild.number(4), 60);
    EXPECT_EQ(guild.number(4), 40);
    EXPECT_EQ(guild.number(4), 100);
    EXPECT_EQ(guild.number(4), 150) << "liveness";
    EXPECT_EQ(own.number(2), 5) << "buildings";
    // The hall is building 1. Its entry has level 2 already, with a time that is still to come,
    // while the guild above counts as level 1.
    Wire hall = own.section();
    EXPECT_EQ(hall.number(1), 1);
    EXPECT_EQ(hall.number(1), 2);
    EXPECT_GT(hall.number(8), services::now());
}

TEST_F(Guilds, OfResidentsAreOpenToEverybody) {
    // There are ten guilds to a page, so 12 make pages of 10 and 2. A page past the end is empty
    // but still gives the total.
    EXPECT_EQ(countOn(second(), "58:7:1"), std::pair(10, 12));
    EXPECT_EQ(countOn(second(), "58:7:2"), std::pair(2, 12));
    EXPECT_EQ(countOn(second(), "58:7:3"), std::pair(0, 12));
    EXPECT_THAT(ask(second(), "58:10:1"), ElementsAre("56 yes "));
    // No member has to agree here: he is in guild 1 by his next heartbeat.
    EXPECT_THAT(ask(second(), "13:0"), Contains("141 " + idOf(second()) + " in 1 as 9"));
    EXPECT_THAT(news(second()), Contains("127 op 1: 2"));
    EXPECT_EQ(countOn(second(), "58:8:1"), std::pair(12, 12));
}

TEST_F(Guilds, ChangeTheirNameForATag) {
    const std::string name = "28:2:0:金麦田";
    EXPECT_THAT(ask(second(), name), ElementsAre(StartsWith("25 no")));
    EXPECT_THAT(ask(leader(), name), ElementsAre("102 less in 22: 1", "122", StartsWith("25 yes")));
    // The third player isn't in the guild, but he gets control 122 as well.
    EXPECT_THAT(news(third()), ElementsAre("122"));
    EXPECT_THAT(ask(leader(), name), ElementsAre(StartsWith("25 no"))) << "the tag is gone";
}

TEST(GuildsOfGonePlayers, GoToTheNextInRankOrEnd) {
    services::World world("resources", packedWorld(), "");
    Player& leader = settle(world, "小麦", [](Player&) {});
    Player& elder = settle(world, "栗子", [](Player&) {});
    Player& member = settle(world, "橡果", [](Player&) {});
    const int32_t id = foundGuild("麦田", leader, world).id;
    // The member joins before the elder, so that the title and not the order of joining decides
    // who follows.
    joinGuild(member, *findGuild(id, world), world);
    joinGuild(elder, *findGuild(id, world), world);
    giveTitle(elder, services::Elder, world);

    remove(leader, world);
    EXPECT_EQ(elder.guildTitle, services::Leader);
    remove(elder, world);
    EXPECT_EQ(member.guildTitle, services::Leader);
    // Nobody is left to follow the last one, so the guild goes with him.
    remove(member, world);
    EXPECT_EQ(findGuild(id, world), nullptr);
}
