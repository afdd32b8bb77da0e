/*
 * Checks the friend list through the requests and replies of players in the game: request 24 adds,
 * removes and lists friends. The fixture asks for the visitor whom enter() brings in, while other
 * Visitor objects are people he befriends. Their lifetime counts, since a friend whose visitor has
 * ended stays on the list but is no longer marked as being there.
 */
#include <gmock/gmock.h>

#include "tests/services/VisitorTest.h"
#include "tests/support/Patience.h"

using testing::Contains;
using testing::ElementsAre;
using testing::Not;
using testing::StartsWith;

namespace {

class Friends : public VisitorTest {
protected:
    /// Their names, and who is in the game.
    std::vector<std::string> list() {
        ask("13:0");  // what else is new comes before
        // ask() leaves out the four bytes of the reply's number, and only() expects them, so four
        // characters take their place.
        Wire answer = Visitor::only("0000" + m_visitor->ask("24:3"), 21);
        answer.text();
        EXPECT_EQ(answer.number(1), 3);
        std::vector<std::string> names;
        for (int64_t friends = answer.number(2); friends > 0; friends--) {
            Wire each = answer.section();
            each.number(1);
            each.number(4);
            const std::string name = each.text();
            each.take(3);
            names.push_back(name + (each.number(1) != 0 ? " is there" : ""));
        }
        return names;
    }
    std::string befriend(int64_t id) { return ask("24:1:1:" + std::to_string(id)).front(); }
};

}  // namespace

TEST_F(Friends, StayUntilTheyAreRemovedOrGone) {
    constexpr int64_t kResident = 900002;
    const Visitor here(m_services, "栗子");
    const Visitor other(m_services, "薄荷");
    Visitor& visitor = enter();
    EXPECT_EQ(befriend(here.player), "21 yes ");
    EXPECT_EQ(befriend(here.player), "21 no 你们已经是好友了。");
    EXPECT_EQ(befriend(other.player), "21 yes ");
    EXPECT_EQ(befriend(kResident), "21 yes ");
    EXPECT_EQ(befriend(visitor.player), "21 no 自己一直都是自己的好朋友。");
    EXPECT_EQ(befriend(404), "21 no 没有这位玩家。");
    EXPECT_THAT(list(), ElementsAre("栗子 is there", "薄荷 is there", "铁山 is there"));

    EXPECT_THAT(ask("24:2:" + std::to_string(kResident)), ElementsAre("21 yes "));
    // Deleting his character takes the other one off the list without a request 24:2.
    visitor.askRegion("4:" + std::to_string(other.player) + ":" + other.user + ":" +
                      std::to_string(other.loginSession));
    EXPECT_THAT(list(), ElementsAre("栗子 is there"));
}

TEST_F(Friends, HearOfTheFirstStep) {
    Visitor other(m_services, "栗子");
    const Visitor& visitor = enter();
    befriend(other.player);
    const std::string back = "24:1:1:" + std::to_string(visitor.player);
    EXPECT_THAT(notes::of(other.ask(back)), Contains("127 op 1: 2"));
    EXPECT_THAT(ask("13:0"), Not(Contains(StartsWith("127")))) << "who answers it is expected";
}

TEST_F(Friends, HaveCardsWhileTheyAreAway) {
    int64_t away = 0;
    {
        const Visitor other(m_services, "栗子");
        away = other.player;
    }
    enter();
    EXPECT_THAT(ask("11:" + std::to_string(away)), ElementsAre("9"));
    EXPECT_EQ(befriend(away), "21 yes ");
    // The server may need a moment to notice that the connection has ended, so the list is asked
    // for until the mark is gone.
    EXPECT_TRUE(comesTrue([&] { return list() == std::vector<std::string>{"栗子"}; }));
}
