/*
 * Drives fights through the game's requests and checks the notes that come back. The fixture
 * brings its own monsters, groups, NPC and missions; enter and enterSecond settle a player and log
 * him in, formTeam joins the two, and fight asks the NPC for a group. A plan is sent with 18 and
 * the number of the round, which is played once everybody awaited has sent his. The last to send
 * gets the result at once, the other fetches it with a later request.
 */
#include <optional>

#include "services/Player.h"
#include "tests/services/VisitorTest.h"
#include "tests/support/Patience.h"
#include "tools/pack/Map.h"

using services::Player;
using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;
using testing::StartsWith;

namespace {

// The texts below repeat both numbers, as "npc 201" and "at 201 on 1006", so a change has to be
// made there too.
constexpr int kMap = 1006;
constexpr int kNpc = 201;

constexpr const char* kMonsters = R"(
monster 1 Weak
  figure 10101
  hit points 2
  speed 1
monster 2 Strong
  figure 10101
  level 50
monster 3 Wild
  figure 10001
  level 4
  pet 1
)";
// Group 1 falls to a single blow, group 2 is five monsters of level 50, group 3 can be caught and
// group 4 comes in two waves. Where one blow or net has to decide, the target stands at place 4,
// at which kBlow and kThrowNet aim.
constexpr const char* kGroups = R"(
group 1
  monster 1 at 4
group 2
  monster 2 at 2
  monster 2 at 3
  monster 2 at 4
  monster 2 at 5
  monster 2 at 6
group 3
  monster 3 at 4
  lets itself be caught
group 4
  monster 1 at 4
  next wave
  monster 1 at 3
)";
constexpr const char* kNpcs = R"(
npc 201 N
  look 1
  story
    fight 1
      won
        say W
      lost
        say L
    fight 2
      won
        fight 3
      lost
        fight 4
)";

// Mission 5 wants three, so one victory moves its counter to 1 without finishing it.
constexpr const char* kMissions = R"(
mission 5 M
  story S
  defeat 3 of 1 at 201 on 1006
mission 6 Catching is as good
  story S
  defeat 1 of 3 at 201 on 1006
)";

/// Somebody who stands before an NPC that wants to fight.
class Battle : public VisitorTest {
protected:
    Battle()
        : VisitorTest(Sources{{"missions/a.txt", kMissions},
                              {"monsters.txt", kMonsters},
                              {"groups.txt", kGroups},
                              {"npcs/a.txt", kNpcs}}) {}

    // Can be called again within a test: emplace drops the former visitor, and the new one logs in
    // after the player has been changed.
    Visitor& enter(const Change& change = [](Player&) {}) {
        settle("小麦", change);
        return m_visitor.emplace(m_services, "小麦");
    }
    /// A second player on the same map. The first one's client already knows him.
    void enterSecond(const Change& change = [](Player&) {}) {
        settle("栗子", change);
        m_second.emplace(m_services, "栗子");
        ask("13:0");
    }
    // The first player invites, which makes him the leader. Both must have entered. The last
    // request fetches the news of the team, so that it doesn't turn up in later answers.
    void formTeam() {
        m_visitor->ask("22:2:" + std::to_string(m_second->player));
        m_second->ask("22:4:" + std::to_string(m_visitor->player));
        ask("13:0");
    }

    std::vector<std::string> askAsSecond(const std::string& request) {
        return notes::of(m_second->ask(request));
    }

    std::vector<std::string> fight(int group) {
        pack::References references;
        const pack::Map map = pack::readMap("resources/maps/1006-forest.txt",
                                            pack::readThings("resources/things.txt"), references);
        // The request wants the NPC's position in the map's list, not its id. Looking it up in the
        // map's source keeps it right when other NPCs are added. The NPC must be there: otherwise
        // find returns the end, and the request names a position past the last.
        const auto npc = std::ranges::find(map.npcs, kNpc, &pack::Map::PlacedNpc::id);
        return ask("17:0:" + std::to_string(group) + ":" + std::to_string(npc - map.npcs.begin()));
    }

    std::optional<Visitor> m_second;

private:
    void settle(const std::string& name, const Change& change) {
        m_services.settle(name, [&](Player& player) {
            player.map = kMap;
            player.strength.hitRate = 20000;
            player.pets.clear();
            // Runs last, so that a test can override what is set above, as the one about
            // challenges does with the map and the one about teams with the pets.
            change(player);
        });
    }
};

// Follows "18:" and the number of the round. In hex, 00 is the blow and 04 the place it goes to; a
// blow at place 15 is 000F.
const std::string kBlow = ":0004:";
// 05 is the throw and 04 the place, 0016 is slot 22 of the bag, and 0000C5A6 is 50598.
const std::string kThrowNet = "050400160000C5A6";  // item 50598, at the monster at place 4

/// The id of the fighter at each place, and then the pets in reserve: "4:1 15:10001 | 7".
std::string fieldIn(const std::string& reply) {
    Wire in(reply);
    // The reply has to begin with note 108, as this reads from the front and doesn't search for
    // it.
    in.number(2);
    Wire control = in.section();
    EXPECT_EQ(control.number(2), 108);
    Wire fight = control.section();
    fight.take(5);
    std::string field;
    // Each fighter has a section of its own. Only its first two numbers are read, and what follows
    // them there doesn't get in the way of the next one.
    for (int64_t fighters = fight.number(2); fighters > 0; fighters--) {
        Wire fighter = fight.section();
        const std::string place = std::to_string(fighter.number(1));
        field += place + ":" + std::to_string(fighter.number(4)) + " ";
    }
    fight.take(5);
    field += "|";
    for (int64_t pets = fight.number(2); pets > 0; pets--) {
        Wire pet = fight.section();
        pet.number(1);
        field += " " + std::to_string(pet.number(4));
    }
    return field;
}

}  // namespace

TEST_F(Battle, BringsWhatWasWonWithTheResultAndTheWordsWhenThatHasBeenSeen) {
    enter([](Player& player) { player.missions = {{.id = 5}}; });
    EXPECT_THAT(fight(1), ElementsAre("108", "13 yes "));
    // 101 carries new totals, while the 132 further down names the gains: 3 silver on top of 100
    // make the 103 here.
    EXPECT_THAT(ask("18:0" + kBlow),
                ElementsAre("14 yes ", "109 1", "110 2", "116 op 5 5: 1", "101 2=1 8=103"));
    EXPECT_THAT(ask("18:1" + kBlow), ElementsAre("110 2")) << "who hasn't heard of it has won all the same";
    std::vector<std::string> news;
    // The answer to 13:0 is itself one note, "17", so more than one means that news has come. The
    // lambda keeps the last answer for the check below.
    EXPECT_TRUE(comesTrue([&] { return (news = ask("13:0")).size() > 1; }));
    EXPECT_THAT(news, ElementsAre("132 获得：经验1，银币3", "17"));
}

TEST_F(Battle, LeavesNobodyHealthierThanHeCanBe) {
    enter([](Player& player) { player.hitPoints = 10'000; });
    fight(1);
    EXPECT_THAT(ask("8:3:1:100002"), Contains(StartsWith("101 14="))) << "without his coat";
    // 14 stands for the hit points. It's absent here, so the end of the fight hasn't brought back
    // the number he had with his coat on.
    EXPECT_THAT(ask("18:0" + kBlow), Contains("101 2=1 8=103"));
}

TEST_F(Battle, GoesOnWithTheNextWave) {
    enter();
    fight(4);
    EXPECT_THAT(ask("18:0" + kBlow), ElementsAre("14 yes ", "109 1", "117"));
    EXPECT_THAT(ask("18:0" + kBlow), ElementsAre("108")) << "this round has been played";
    EXPECT_THAT(ask("18:1::"), Contains("110 2"));
}

TEST_F(Battle, LeavesTheLoserDownUntilHeWakesUp) {
    enter([](Player& player) { player.hitPoints = 1; });
    fight(2);
    EXPECT_THAT(ask("18:0::"), ElementsAre("14 yes ", "109 1", "110 1", "101 14=0"));
    EXPECT_THAT(fight(1), ElementsAre(StartsWith("13 no ")));
    // Waking up works once: the second 25:1 finds him on his feet and gets no answer.
    EXPECT_THAT(ask("25:1"), ElementsAre("101 14=226", StartsWith("22 yes ")));
    EXPECT_THAT(ask("25:1"), ElementsAre());
    EXPECT_THAT(fight(1), ElementsAre("108", "13 yes "));
}

TEST_F(Battle, BringsTheCaughtPetHome) {
    enter([](Player& player) { player.missions = {{.id = 6}}; });
    fight(3);
    EXPECT_THAT(ask("18:0:" + kThrowNet + ":"),
                ElementsAre("14 yes ", "109 1", "102 less in 22: 1", "123", StartsWith("124 14="), "110 2",
                            "116 op 5 6: 1", StartsWith("101 2=")))
        << "it's out of the way, too";

    enter([](Player& player) { player.maxPets = 0; });
    fight(3);
    // The net isn't used up either, or there would be a note 102 as above.
    EXPECT_THAT(ask("18:0:" + kThrowNet + ":"), ElementsAre("14 yes ", "109 1")) << "no room";
}

TEST_F(Battle, CatchesNobodyWithANetThatIsOnSaleByNow) {
    enter();
    enterSecond();
    formTeam();
    fight(3);
    // This plan has to wait for the second player, which leaves time to put the net in slot 22 up
    // for sale. Alone, he would see the round played at once.
    ask("18:0:" + kThrowNet + ":");
    EXPECT_THAT(ask("44:1:22:50598:3:10"), Contains("42 yes "));
    askAsSecond("18:0:03:");
    EXPECT_THAT(ask("0"), AllOf(Contains("110 2"), Not(Contains("123"))));
}

TEST_F(Battle, WaitsForThoseWhoWereCutOff) {
    enter();
    fight(2);
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
    const std::string reply = PlainClient(m_services.gamePort()).ask(m_visitor->request("13:0"));
    EXPECT_THAT(notes::of(reply.substr(4)), ElementsAre("17")) << "over another connection it goes on";
    m_visitor.emplace(m_services, "小麦");
    EXPECT_THAT(ask("13:0"), ElementsAre("108", "17"));
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
    // 108 without "13 yes": no new fight begins, though another group is asked for.
    EXPECT_THAT(fight(1), ElementsAre("108")) << "the same one";

    ask("6");
    m_visitor.emplace(m_services, "小麦");
    EXPECT_THAT(ask("13:0"), ElementsAre("108", "17")) << "who logs out gets no further";
}

TEST_F(Battle, TakesTheWholeTeamAlong) {
    const auto withPets = [](Player& player) {
        player.pets.resize(2);  // they are called 1 and 2, and the first one comes along
        for (services::Pet& pet : player.pets) pet.model = 40210001;
        player.battlePets[0] = 2;
    };
    enter();
    enterSecond(withPets);
    formTeam();
    EXPECT_THAT(askAsSecond("17:0:1:0"), ElementsAre(StartsWith("13 no "))) << "the leader decides";

    EXPECT_THAT(fight(1), ElementsAre("108", "13 yes "));
    const std::string leader = std::to_string(m_visitor->player);
    const std::string second = std::to_string(m_second->player);
    // The 1 at place 4 is the monster, and the 1 at place 12 is the pet of the second player.
    // After the bar come his pets in reserve.
    EXPECT_EQ(fieldIn(m_second->ask("0")), "4:1 12:1 13:" + second + " 15:" + leader + " | 1 2");

    EXPECT_THAT(ask("18:0" + kBlow), ElementsAre("132 在等栗子出招。"));
    EXPECT_THAT(askAsSecond("18:0" + kBlow), ElementsAre("14 yes ", "109 1", "110 2", StartsWith("101 2=1 "),
                                                         "107", "135", StartsWith("124 2=1 ")))
        << "the pet has learned a skill, too";
    EXPECT_THAT(ask("0"), ElementsAre("14 yes ", "109 1", "110 2", StartsWith("101 2=1 ")));
}

TEST_F(Battle, WaitsForNobodyWhoHasGone) {
    enter();
    enterSecond();
    formTeam();
    fight(2);
    m_second.reset();
    // The server may notice the lost connection only after a while, so the plan is sent again
    // until the round is played.
    EXPECT_TRUE(comesTrue([&] { return ask("18:0" + kBlow).size() > 1; }));

    enterSecond();
    ask("6");
    enter();
    formTeam();
    fight(2);
    askAsSecond("18:0" + kBlow);
    // Now nobody else is awaited, but the first player hasn't sent a plan, so the round must stay
    // open for him.
    askAsSecond("6");
    EXPECT_THAT(ask("13:0"), Not(Contains("109 1"))) << "who has left can't decide for the other";
}

TEST_F(Battle, EndsWithoutWoundsWhenPlayersChallengeEachOther) {
    const auto place = [](int32_t map) { return [map](Player& player) { player.map = map; }; };
    enter(place(1001));
    enterSecond(place(1001));
    EXPECT_THAT(ask("23:1:" + std::to_string(m_second->player)), ElementsAre(StartsWith("20 no ")));

    enter([](Player& player) { player.strength.meleeAttack = 100000; });
    enterSecond([](Player& player) { player.strength.speed = 0; });
    const std::string challenger = std::to_string(m_visitor->player);
    const std::string challenged = std::to_string(m_second->player);
    EXPECT_THAT(askAsSecond("23:2:" + challenger), ElementsAre(StartsWith("20 no "))) << "nobody asked";
    EXPECT_THAT(ask("23:1:" + challenged), ElementsAre("20 yes ", StartsWith("132 切磋的邀请")));
    EXPECT_THAT(askAsSecond("23:2:" + challenger), ElementsAre("113 1 of " + challenger, "20 yes ", "108"));
    EXPECT_EQ(fieldIn(m_visitor->ask("0")), "4:" + challenger + " 15:" + challenged + " |");

    askAsSecond("18:0" + kBlow);
    // The challenged player stands at place 15, hence 0F. Side 1 wins, yet no 101 sets the loser's
    // hit points to 0, as it does after a defeat by monsters.
    EXPECT_THAT(ask("18:0:000F:"), ElementsAre("14 yes ", "109 1", "110 1"));
    EXPECT_THAT(askAsSecond("0"), ElementsAre("14 yes ", "109 1", "110 1"));
}

TEST_F(Battle, IsRefusedWithAReason) {
    enter();
    for (const char* request : {"17:0:1:99", "17:0:9:0", "17:1:10000"})
        EXPECT_THAT(ask(request), ElementsAre(StartsWith("13 no "))) << request;
    EXPECT_THAT(ask("23:1:10000"), ElementsAre(StartsWith("20 no ")));
    fight(1);
    EXPECT_THAT(ask("18:0:01:"), ElementsAre()) << "half a plan";
}

TEST_F(Battle, LetsHitPointsComeBackAfterwards) {
    enter([](Player& player) { player.hitPoints = 100; });
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
    std::vector<std::string> news;
    EXPECT_TRUE(comesTrue([&] { return (news = ask("13:0")).size() > 1; }));
    EXPECT_THAT(news, ElementsAre("101 14=123", "17"));
}
