/*
 * Checks who hears a chat line and which lines are refused. Of the three players, two share a map
 * and two share a guild. say sends a line from the first and returns the notes he gets; news
 * fetches what has come for a player since he last asked. Fetched notes don't come again, so the
 * tests also call news just to clear away old ones before a check.
 */
#include "services/Player.h"
#include "tests/PackedWorld.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/Patience.h"

using testing::ElementsAre;
using testing::IsEmpty;
using testing::StartsWith;

namespace {

/// Two players on the map where everybody arrives, and one in the forest, who is in a guild with the first.
class Talk : public testing::Test {
protected:
    Talk() {
        // Runs when all three have logged in, so that their arrival doesn't stand among the notes
        // of the first check.
        for (Visitor* each : {&m_here, &m_near, &m_far}) each->ask("13:0");  // who has come
    }

    static std::vector<std::string> news(Visitor& visitor) {
        std::vector<std::string> notes = notes::of(visitor.ask("13:0"));
        notes.pop_back();  // the answer itself
        return notes;
    }
    static std::string idOf(const Visitor& visitor) { return std::to_string(visitor.player); }
    std::vector<std::string> say(int channel, const std::string& line, const std::string& listener = "0") {
        // Colons part the fields of a request. In hex, a line can hold colons of its own.
        return notes::of(m_here.ask("20:" + std::to_string(channel) + ":" + listener + ":" + hex(line)));
    }

    // Has to be declared before the visitors, whose initializers use it. They are also destroyed
    // before it.
    services::Services m_services{{.world = packedWorld()}};
    Visitor m_here = settled("小麦", 1001, 1);
    Visitor m_near = settled("栗子", 1001, 0);
    Visitor m_far = settled("橡果", 1006, 1);

private:
    Visitor settled(const std::string& name, int32_t map, int32_t guild) {
        m_services.settle(name, [&](services::Player& player) {
            player.map = map;
            player.guild = guild;
        });
        return {m_services, name};
    }
};

}  // namespace

TEST_F(Talk, ReachesThoseWhomTheChannelIsFor) {
    struct {
        int channel;
        bool isHeardNear, isHeardFar;
    } const kChannels[] = {{1, true, false}, {3, true, true}, {5, false, true}};
    // Near shares only the map with the speaker, and far only the guild: so channel 1 reaches the
    // map, 3 everybody and 5 the guild.
    for (const auto& [channel, isHeardNear, isHeardFar] : kChannels) {
        const std::vector<std::string> line = {"111 " + std::to_string(channel) + " 小麦: <b>/f1/"}, nothing;
        EXPECT_EQ(say(channel, "<b>/f1/"), line);
        EXPECT_EQ(news(m_near), isHeardNear ? line : nothing) << channel;
        EXPECT_EQ(news(m_far), isHeardFar ? line : nothing) << channel;
    }

    EXPECT_THAT(say(4, "左边"), ElementsAre(StartsWith("132"))) << "he has no team";
    m_here.ask("22:2:" + idOf(m_near));
    m_near.ask("22:4:" + idOf(m_here));
    news(m_here);
    EXPECT_THAT(say(4, "左边"), ElementsAre("111 4 小麦: 左边"));
    EXPECT_THAT(news(m_near), ElementsAre("111 4 小麦: 左边"));
}

TEST_F(Talk, InPrivateNamesTheListener) {
    const std::string line = "对<a href='m_" + idOf(m_far) + "_橡果'>橡果</a>说:嘘";
    const std::string forged = "对<a href='m_1_国王'>国王</a>说:嘘";
    // The link is made from the real listener, whatever was typed: a right one isn't doubled, a
    // forged one is replaced and a missing one is added.
    for (const std::string& typed : {line, forged, std::string("嘘")}) {
        EXPECT_THAT(say(2, typed, idOf(m_far)), ElementsAre("111 2 小麦: " + line));
        EXPECT_THAT(news(m_far), ElementsAre("111 2 小麦: " + line));
        EXPECT_THAT(news(m_near), IsEmpty());
    }
    m_far.ask("6");
    EXPECT_THAT(say(2, line, idOf(m_far)), ElementsAre(StartsWith("132")));

    // This visitor is a temporary, gone at the end of the statement without having logged out with
    // "6". The server may take a while to notice, hence the repeated attempts below.
    const std::string cutOff = idOf(Visitor(m_services, "薄荷"));
    EXPECT_TRUE(comesTrue([&] {
        return say(2, "嘘", cutOff) == std::vector<std::string>{"132 他现在不在。"};
    })) << "he wouldn't read it";

    std::vector<std::string> heard = say(2, "你好", "900001");
    EXPECT_THAT(heard, ElementsAre(StartsWith("111 2 小麦: 对")));
    EXPECT_TRUE(comesTrue([&] { return !(heard = news(m_here)).empty(); })) << "a resident answers";
    EXPECT_THAT(heard, ElementsAre(StartsWith("111 2 云鹤: 对<a href='m_" + idOf(m_here) + "_小麦'>")));
}

TEST_F(Talk, HasUpTo100Characters) {
    std::string longest;
    // This character takes three bytes in UTF-8, so a line of 300 bytes still passes: characters
    // are counted, not bytes.
    for (int i = 0; i < 100; ++i) longest += "好";
    EXPECT_THAT(say(3, longest), ElementsAre("111 3 小麦: " + longest));
    // Clears away the long line, so that the last check would show a refused line that had spread
    // all the same.
    news(m_near);
    EXPECT_THAT(say(3, longest + "!"), ElementsAre(StartsWith("132")));
    EXPECT_THAT(say(3, ""), ElementsAre(StartsWith("132")));
    EXPECT_THAT(say(6, "system"), IsEmpty());
    EXPECT_THAT(news(m_near), IsEmpty());
}

TEST_F(Talk, CanBeReported) {
    EXPECT_THAT(notes::of(m_here.ask("61:1:" + idOf(m_near))), ElementsAre("59 yes "));
    EXPECT_THAT(notes::of(m_here.ask("61:1:77")), ElementsAre(StartsWith("59 no")));
}
