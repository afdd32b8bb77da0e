/*
 * Plays dungeons through requests and compares the notes that come back. The fixture settles a
 * strong player at the cave's door and connects him; request 10 enters, goes a level deeper or
 * leaves, beat() fights one group to its end, and request 34 takes rewards, buys tries and energy,
 * or sweeps. State carries over within a test, in the player's DungeonBook and in the copy of the
 * dungeon his party stands in, so the order of the requests matters.
 */
#include <gmock/gmock.h>

#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "services/parts/DungeonBook.h"
#include "tests/services/VisitorTest.h"

using services::DaysWork;
using services::DungeonBook;
using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::IsSupersetOf;
using testing::Not;
using testing::StartsWith;

namespace {

constexpr int kCave = 1, kTower = 2;
constexpr const char* kEnterCave = "10:1:1:0:0";
constexpr const char* kEnterTower = "10:1:2:0:0";
constexpr const char* kLeaveCave = "10:2:1:0:0";
constexpr const char* kAtCave = "104 1006 at 10,22";

/// Somebody before the mushroom cave, who needs one blow for each monster.
class Dungeons : public VisitorTest {
protected:
    void enter(const Change& change = [](Player&) {}) {
        settle("小麦", change);
        m_visitor.emplace(m_services, "小麦");
    }
    void settle(const std::string& name, const Change& change) {
        m_services.settle(name, [&](Player& player) {
            player.level = 20;
            player.map = 1006;
            player.x = 10;
            player.y = 22;
            player.strength.meleeAttack = 1'000'000;
            player.strength.hitRate = 30'000;
            player.strength.speed = 10'000;
            player.items.clear();
            // Runs last, so a test can override any of the values above.
            change(player);
        });
    }

    /// Fights this group. `npc` is the place of its NPC among those of the map.
    std::vector<std::string> beat(int group, int npc, Visitor* follower = nullptr) {
        EXPECT_THAT(ask("17:0:" + std::to_string(group) + ":" + std::to_string(npc)), Contains("13 yes "));
        std::vector<std::string> news;
        // The bound turns a fight that never brings note 110 into a failed expectation instead of
        // a test that hangs.
        for (int round = 0; round < 40; round++) {
            const std::string blow = "18:" + std::to_string(round) + ":0004:";
            if (follower) follower->ask(blow);
            news = ask(blow);
            if (std::ranges::any_of(news, [](const std::string& note) { return note.starts_with("110"); }))
                return news;
        }
        return {"it doesn't end"};
    }
};

}  // namespace

TEST_F(Dungeons, LeadThroughTheirLevelsToTheCards) {
    enter();
    EXPECT_THAT(ask(kEnterCave), ElementsAre("8 yes", "104 10101 at 8,10"));
    // Beating 10111 brings no note 121 and leaves the way blocked; it takes 10101 to finish the
    // level.
    EXPECT_THAT(beat(10111, 0), AllOf(Contains("134 0"), Not(Contains(StartsWith("121")))));
    EXPECT_THAT(ask("17:0:10111:0"), ElementsAre(StartsWith("13 no "))) << "that one is beaten";
    EXPECT_THAT(ask(kEnterCave), ElementsAre(StartsWith("8 no "))) << "somebody still stands in the way";
    EXPECT_THAT(beat(10101, 1), IsSupersetOf({"134 1", "121 1: level 1, tries 1"}));
    EXPECT_THAT(ask("34:1:1"), ElementsAre(StartsWith("32 no "))) << "this is the first level";
    EXPECT_THAT(ask(kEnterCave), ElementsAre("8 yes", "104 10102 at 8,10"));
    beat(10102, 2);
    ask(kEnterCave);
    EXPECT_THAT(beat(10103, 2), IsSupersetOf({"121 1: level 3, tries 1", "129"}));

    EXPECT_THAT(ask(kEnterCave), ElementsAre("8 yes", kAtCave)) << "the way out";
    EXPECT_THAT(ask(kEnterCave), ElementsAre(StartsWith("8 no "))) << "the reward waits";
    // Two notes for the things, then the book's 121 at 2 and the yes at 3; the size is asserted
    // because those places are read next.
    const std::vector<std::string> reward = ask("34:1:1");
    ASSERT_EQ(reward.size(), 4) << "two different things";
    EXPECT_THAT(reward[2], "121 1: level 3, tries 1, taken");
    EXPECT_THAT(reward[3], "32 yes ");
    EXPECT_THAT(ask("34:1:1"), ElementsAre(StartsWith("32 no ")));
    EXPECT_THAT(ask(kEnterCave), ElementsAre("8 yes", "104 10101 at 8,10")) << "a second run";
}

TEST_F(Dungeons, RefuseWhoCannotEnterWithAReason) {
    // Each case settles the player anew, so one reason can't hide another. Entering costs 5
    // energy, which makes 4 the highest amount that is refused.
    const struct {
        const char* request;
        const char* reason;
        std::function<void(Player&)> change;
    } cases[] = {
        {kEnterTower, "8 no 你还不到10级", [](Player& player) { player.level = 9; }},
        {kEnterCave, "8 no 你不在", [](Player& player) { player.map = 1009; }},
        {kEnterCave, "8 no 你的活力", [](Player& player) { player.energy = 4; }},
        {kEnterTower, "8 no 你今天",
         [](Player& player) { player.part<DungeonBook>().dungeons = {{.dungeon = kTower, .tries = 3}}; }},
        {kEnterCave, "8 no 你还没有领",
         [](Player& player) { player.part<DungeonBook>().dungeons = {{.dungeon = kCave, .level = 3}}; }},
        {"10:4:10101:5:5", "8 no 那边", [](Player& player) { player.vipLevel = 3; }},
        {"10:0:10101:5:5", "8 no 那边", [](Player&) {}},
        {"10:4:1001:5:5", "8 no 你不是VIP", [](Player&) {}},
        {kLeaveCave, "8 no 你已经", [](Player&) {}},
    };
    for (const auto& [request, reason, change] : cases) {
        enter(change);
        EXPECT_THAT(ask(request), ElementsAre(StartsWith(reason)));
    }
    enter([](Player& player) {
        player.energy = 0;
        // Five times 50 minutes in milliseconds: from 0 energy that must bring back enough for one
        // entry, though 4 was too little above.
        player.energyTime = services::now() - 5 * 50 * 60 * 1000;
    });
    EXPECT_THAT(ask(kEnterCave), Contains("8 yes")) << "energy comes back with the time";
    // The book says 3 tries were made, as in the refused case, but DaysWork holds an earlier day,
    // so the count has to start again.
    enter([](Player& player) {
        player.part<DungeonBook>().dungeons = {{.dungeon = kTower, .tries = 3, .bought = 1}};
        player.part<DaysWork>().day = 20200101;
    });
    EXPECT_THAT(ask(kEnterTower), Contains("8 yes")) << "that was on another day";
}

TEST_F(Dungeons, EndForWhoeverFallsOrLogsOutButNotForWhoeverIsCutOff) {
    enter([](Player& player) {
        // Assigning the whole struct also drops the fixture's attack and speed; without pets
        // nobody is left to fight on once he falls.
        player.strength = {.hitPoints = 1, .hitRate = 1};
        player.hitPoints = 1;
        player.pets.clear();
    });
    ask(kEnterCave);
    EXPECT_THAT(beat(10101, 1), Contains("110 1"));
    EXPECT_THAT(ask("25:1"), ElementsAre("101 14=1", StartsWith("22 yes "), kAtCave));

    ask(kEnterCave);
    // A new visitor without a logout stands for a cut connection, and he is still on level one;
    // after request 6 he finds himself at the door.
    m_visitor.emplace(m_services, "小麦");
    EXPECT_THAT(ask("12"), ElementsAre("104 10101 at 8,10"));
    ask("6");
    m_visitor.emplace(m_services, "小麦");
    EXPECT_THAT(ask("12"), ElementsAre(kAtCave));

    ask(kEnterCave);
    EXPECT_THAT(ask(kLeaveCave), ElementsAre("8 yes", kAtCave)) << "giving up";
    ask(kEnterCave);
    EXPECT_THAT(ask("25:2"), ElementsAre(StartsWith("22 yes "), StartsWith("104 1001 ")));
}

TEST_F(Dungeons, ThrowOutWhoFallsUnlessAFriendStands) {
    for (const bool isInTeam : {true, false}) {
        enter([](Player& player) {
            player.hitPoints = 0;
            player.items = {{.slot = 20, .id = 4001}};
        });
        settle("稻草", [](Player&) {});
        Visitor other(m_services, "稻草");
        // 22:2 invites and 22:4 accepts, which makes the sender of the first the leader.
        ask("22:2:" + std::to_string(other.player));
        other.ask("22:4:" + std::to_string(m_visitor->player));
        ask(kEnterCave);
        if (!isInTeam) ask("22:6:" + std::to_string(other.player));  // he only waits there
        EXPECT_THAT(ask("8:4:20:4001:0"), Contains(StartsWith("7 no 先醒过来")));
        const std::vector<std::string> news = ask("25:1");
        // Counting covers both rounds in one line: with a friend in the team he stays inside, so
        // kAtCave comes 0 times; without one it comes once.
        EXPECT_EQ(std::ranges::count(news, kAtCave), isInTeam ? 0 : 1);
    }
}

TEST_F(Dungeons, AreAnotherPlaceForEachParty) {
    enter();
    settle("稻草", [](Player&) {});
    Visitor other(m_services, "稻草");
    // Before entering they share the map and see each other; afterwards both stand at 8,10 of
    // 10101, yet no 105 comes, because players without a common team get separate copies.
    EXPECT_THAT(ask("13:0"), ElementsAre("105", "17"));
    ask(kEnterCave);
    EXPECT_THAT(notes::of(other.ask(kEnterCave)), ElementsAre("105", "8 yes", "104 10101 at 8,10"));
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
}

TEST_F(Dungeons, AreExploredByWholeTeams) {
    enter();
    settle("稻草", [](Player& player) { player.energy = 4; });
    Visitor other(m_services, "稻草");
    const auto news = [&](const std::string& request) { return notes::of(other.ask(request)); };
    ask("22:2:" + std::to_string(other.player));
    other.ask("22:4:" + std::to_string(m_visitor->player));
    EXPECT_THAT(ask(kEnterCave), Contains("8 no 稻草的活力不足。"));
    other.ask("34:3");
    EXPECT_THAT(news(kEnterCave), Contains(StartsWith("8 no 你正跟着")));

    ask(kEnterCave);
    // The follower sent no successful request to enter: his leader's took him along, and the next
    // thing he asks brings him the notes.
    EXPECT_THAT(news("13:0"), IsSupersetOf({"8 yes", "104 10101 at 8,10"}));
    beat(10101, 1, &other);
    EXPECT_THAT(news("13:0"), IsSupersetOf({"134 1", "121 1: level 1, tries 1"}));
    EXPECT_THAT(news(kLeaveCave), ElementsAre(StartsWith("8 no 你正跟着")));
    ask(kEnterCave);
    beat(10102, 2, &other);
    ask(kEnterCave);
    beat(10103, 2, &other);
    for (int i = 0; i < 2; i++)
        EXPECT_THAT(news(kLeaveCave), Contains("8 no 在等小麦一起出去。")) << "his cards are over";
    EXPECT_THAT(ask("0"), ElementsAre("132 稻草在等你一起出去。")) << "once is enough";
    EXPECT_THAT(news("12"), ElementsAre("104 10103 at 8,10")) << "he waits for his leader";
    ask(kLeaveCave);
    EXPECT_THAT(news("12"), IsSupersetOf({"8 yes", kAtCave}));
}

TEST_F(Dungeons, StayOnePlaceForThoseWhoPartInThere) {
    enter();
    settle("稻草", [](Player&) {});
    Visitor other(m_services, "稻草");
    const auto news = [&](const std::string& request) { return notes::of(other.ask(request)); };
    ask("22:2:" + std::to_string(other.player));
    other.ask("22:4:" + std::to_string(m_visitor->player));
    ask(kEnterCave);
    beat(10101, 1, &other);
    EXPECT_THAT(news("0"), Contains("121 1: level 1, tries 1"));
    ask("22:6:" + std::to_string(other.player));
    ask(kEnterCave);
    beat(10102, 2);

    // He comes after the fight, but this copy's 10102 is already beaten, so his book goes to level
    // 2 on arrival.
    EXPECT_THAT(news(kEnterCave), IsSupersetOf({"121 1: level 2, tries 1", "104 10102 at 8,10"}));
    EXPECT_THAT(ask("0"), ElementsAre("105")) << "they see each other";
    EXPECT_THAT(news("17:0:10102:2"), ElementsAre(StartsWith("13 no "))) << "that one is beaten";
    ask(kLeaveCave);
    // Takes away the note about the leader's going, or the next check for silence would find it.
    // The new run is another copy, of which the follower, still in the old one, hears nothing.
    news("0");
    ask(kEnterCave);
    EXPECT_THAT(news("0"), ElementsAre());
    EXPECT_THAT(ask("17:0:10101:1"), Contains("13 yes ")) << "a new run begins anew";
}

TEST_F(Dungeons, SellTriesAndEnergy) {
    enter([](Player& player) {
        player.vipLevel = 3;  // one more try for materials
        // These pay for one try and one refill of energy at 50 each: 110, 60, 10. The last
        // purchase below needs another 50 and is refused.
        player.diamonds = 110;
        player.energy = 10;
        player.part<DungeonBook>().dungeons = {{.dungeon = kTower, .tries = 2}};
    });
    EXPECT_THAT(ask("34:2:2"), ElementsAre(StartsWith("32 no 还有"))) << "one is left";
    ask(kEnterTower);
    // Giving up still uses the try: 2 tries become 3, the day's number, and now one more can be
    // bought.
    ask("10:2:2:0:0");
    EXPECT_THAT(ask("34:2:2"), ElementsAre("101 6=60", StartsWith("32 yes ")));
    EXPECT_THAT(ask("34:3"), ElementsAre("101 35=1", "133 80", "32 yes ")) << "the first is free";
    EXPECT_THAT(ask("34:3"), ElementsAre(StartsWith("32 no 活力")));
    ask(kEnterTower);
    EXPECT_THAT(ask("34:2:2"), ElementsAre(StartsWith("32 no 已经")));
    EXPECT_THAT(ask("34:3"), ElementsAre("101 6=10 35=2", "133 80", "32 yes "));
    ask(kLeaveCave);
    // Spends some energy first; with a full 80 the answer would be the one about 活力 and not the
    // one about diamonds.
    ask(kEnterCave);
    EXPECT_THAT(ask("34:3"), ElementsAre(StartsWith("32 no 钻石")));
}

TEST_F(Dungeons, AreSweptByThoseWhoKnowThem) {
    enter([](Player& player) { player.vipLevel = 3; });
    EXPECT_THAT(ask("34:4:1"), ElementsAre(StartsWith("32 no 先自己")));
    enter([](Player& player) { player.part<DungeonBook>().sweptDungeons = {kCave}; });
    EXPECT_THAT(ask("34:4:1"), ElementsAre(StartsWith("32 no VIP")));

    enter([](Player& player) {
        player.vipLevel = 3;
        player.part<DungeonBook>().sweptDungeons = {kCave};
    });
    // The sweep notes the try at level 0, then the end at level 3, and leaves the reward to be
    // taken as after a run on foot; until then another sweep is refused.
    EXPECT_THAT(ask("34:4:1"),
                IsSupersetOf({"121 1: level 0, tries 1", "121 1: level 3, tries 1", "133 75"}));
    EXPECT_THAT(ask("34:4:1"), ElementsAre(StartsWith("32 no 你还没有领")));
    EXPECT_THAT(ask("34:1:1"), Contains("32 yes "));
}
