/*
 * Takes up, fulfils and completes missions through text requests, first with a small set written
 * here and then with the story in the resources. In these requests 30:1 takes a mission up, 30:2
 * completes it and 30:3 gives it up. The Missions tests compare whole lists of notes, whose
 * numbers follow from kMissions. MainLine plays the way a client does: its ask() stores level,
 * silver, round and result from the notes, and the other helpers act on them. The last two tests
 * send no requests and check the conditions and the start of a newcomer.
 */
#include <sstream>

#include "services/Clothes.h"
#include "services/Newcomer.h"
#include "services/World.h"
#include "services/fights/Totals.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"
#include "tests/support/Patience.h"
#include "tools/pack/Missions.h"

using pack::Mission;
using services::Player;
using services::Services;
using testing::ElementsAre;

namespace {

// The tests rely on how these entries fit together. 649, 103 and 107 form the main line, whose
// next step, 601, has no entry here. 1 and 4 collect the same item, so completing one takes away
// from the other. 901 hands that item out, but only while 1 is accepted.
constexpr const char* kMissions = R"(
mission 649 One
  main
  next 103
  story S
  exp 100
  money3 20
  gives 3 of 4001
  gives 1 of 100000 to warriors
  gives 1 of 100012 to wizards

mission 103 Two
  main
  next 107
  needs mission 649 completed
  story S

mission 107 Three
  main
  next 601
  story S
  exp 300

mission 1 Tea
  shared
  story S
  collect 3 of 300006 at 205 on 1006
  exp 7

mission 2 Bread
  story S
  defeat 1 of 2 at 206 on 1006

mission 3 Later
  story S
  level 5

mission 4 Gift
  story S
  needs no acceptance
  collect 2 of 300006 at 205 on 1006
  money2 9

mission 5 Friends
  needs no acceptance
  story S
  brings pet 1
  brings pet 2

mission 901 Leaves
  completes at once
  repeats
  needs mission 1 accepted
  story S
  gives 3 of 300006
)";

class Missions : public VisitorTest {
protected:
    Missions() : VisitorTest(Sources{{"missions/a.txt", kMissions}}) {}

    /// With nothing in the bag.
    Visitor& enter(const Change& change = [](Player&) {}) {
        // The bag is emptied before the test's own change, so that a change can put items in. This
        // hides the enter() of VisitorTest, and slot numbers in the expected notes count on it:
        // the first gift lands in slot 20.
        return VisitorTest::enter([&](Player& player) {
            player.items.clear();
            change(player);
        });
    }
};

constexpr const char* kNews = "0";  // a request that has no answer

/// A newcomer who plays the missions of resources/ and wears what they give. Every mission must be possible
/// for him.
class MainLine : public testing::Test {
protected:
    // Takes the mission up, does what each target asks, completes it and returns the id of the
    // next one. Gifts that have a place on the body are put on right away, since later fights are
    // meant to be won with them.
    int play(int id) {
        SCOPED_TRACE(id);
        const Mission& mission = m_world.missions.at(id);
        ask("30:1:" + std::to_string(id));
        for (const Mission::Target& target : mission.targets)
            target.type == Mission::Target::Collect ? fetch(target) : defeat(target);
        ask("30:2:" + std::to_string(id));
        for (const Mission::Item& gift : mission.items)
            if (placeOf(m_world.tables.row("tbl_item", gift.id))) wear(gift.id);
        return mission.next;
    }

    static constexpr int kLevel = 1;
    static constexpr int kSilver = 8;
    // The last value told for each number. Notes carry only some of the values at a time, so the
    // level has to start at 1 here; a number that was never told reads as 0.
    std::map<int, int> attributes{{kLevel, 1}};

private:
    /// Wherever it lies in the bag.
    void wear(int32_t item) {
        constexpr int32_t kBagSize = 48;
        // The slot of the gift isn't known here, so every one of the 48 is tried with the item's
        // id.
        for (int32_t i = 0; i < kBagSize; i++)
            ask("8:2:" + std::to_string(services::kFirstBagSlot + i) + ":" + std::to_string(item));
    }

    /// Gets the items from the NPC to whom the mission sends the player.
    void fetch(const Mission::Target& target) {
        for (const auto& [id, mission] : m_world.missions)
            if (mission.completion == Mission::Completion::AtOnce && mission.start.npc == target.place.npc)
                return ask("30:2:" + std::to_string(id));
        ADD_FAILURE() << "npc " << target.place.npc << " hands nothing over";
    }

    /// Fights the monsters of the NPC to whom the mission sends the player.
    void defeat(const Mission::Target& target) {
        const std::vector<pack::Map::PlacedNpc>& npcs = m_world.map(target.place.map)->npcs;
        // Fights name the NPC by its position in the list of the map.
        const auto npc = std::ranges::find(npcs, target.place.npc, &pack::Map::PlacedNpc::id) - npcs.begin();
        const int village = m_world.firstMap().id;  // lies between all others
        for (const int map : {village, target.place.map}) ask("10:0:" + std::to_string(map) + ":-1:-1");
        for (const int group : m_world.npcs.outcomes.fights.at(target.place.npc)) {
            const std::vector<pack::MonsterGroup::Member>& wave = m_world.groups.at(group).waves.front();
            // Only the first wave is counted. With 2 wanted monsters in it and a target of 5,
            // three fights are needed, as beaten goes 0, 2, 4. A group without the monster is
            // skipped; without that check beaten would never grow.
            const auto wanted = std::ranges::count(wave, target.id, &pack::MonsterGroup::Member::monster);
            for (std::ptrdiff_t beaten = 0; wanted > 0 && beaten < target.count; beaten += wanted)
                win("17:0:" + std::to_string(group) + ":" + std::to_string(npc));
        }
    }

    /// Who loses wakes up and tries again.
    void win(const std::string& fight) {
        constexpr int kPatience = 30;
        for (int i = 0; i < kPatience; i++) {
            ask(fight);
            // Cleared after the fight has been asked for, so that the result of an earlier fight
            // can't end this one. From here ask() sets both members: a 109 note gives the round to
            // send next, and a 110 note ends the loop.
            for (m_result.clear(), m_round = 0; m_result.empty();)
                ask("18:" + std::to_string(m_round) + "::");
            // The player stands on side 2, so any other result sends him through 25:1 and into
            // another try, up to 30 times.
            if (m_result == "110 2") return;
            ask("25:1");
        }
        ADD_FAILURE() << "can't be won: " << fight;
    }

    void ask(const std::string& request) {
        for (const std::string& note : notes::of(m_visitor.ask(request))) {
            if (note.starts_with("109 ")) m_round = std::stoi(note.substr(4));
            if (note.starts_with("110 ")) m_result = note;
            // A refusal fails the test at the request that caused it, not much later when the
            // story no longer fits.
            EXPECT_FALSE(note.starts_with("13 no")) << request << ": " << note;
            EXPECT_FALSE(note.starts_with("27 no")) << request << ": " << note;
            if (!note.starts_with("101 ")) continue;
            std::istringstream words(note);
            // A note such as "101 1=2 8=120" sets 1 to 2 and 8 to 120. stoi() stops at the equals
            // sign, so the whole word can be passed for the number in front of it; the leading 101
            // has no such sign and is passed over.
            for (std::string word; words >> word;)
                if (const size_t equals = word.find('='); equals != std::string::npos)
                    attributes[std::stoi(word)] = std::stoi(word.substr(equals + 1));
        }
    }

    // Used to look up missions, maps and groups; the game itself runs in the services, which are
    // built from the same packed world.
    const services::World m_world{"resources", packedWorld(), ""};
    // Must stay above the visitor, who is constructed with it.
    const Services m_services{{.world = packedWorld()}};
    Visitor m_visitor{m_services, "小麦"};
    int m_round = 0;
    std::string m_result;
};

}  // namespace

TEST_F(Missions, AreSharedWithThoseWhoFollow) {
    // Both carry the three items from the start, so that mission 1 can be completed without
    // collecting anything.
    const auto withTea = [](Player& player) { player.items = {{.slot = 20, .id = 300006, .count = 3}}; };
    enter(withTea);
    m_services.settle("栗子", withTea);
    Visitor follower(m_services, "栗子");
    m_visitor->ask("22:2:" + std::to_string(follower.player));
    follower.ask("22:4:" + std::to_string(m_visitor->player));

    ask("30:1:1");
    // kNews has no answer of its own, so the list is exactly what the other player's request has
    // left for the follower. He still takes the mission up with a request of his own.
    EXPECT_THAT(notes::of(follower.ask(kNews)), ElementsAre("116 op 8 1"));
    follower.ask("30:1:1");
    ask("30:1:2");
    EXPECT_THAT(notes::of(follower.ask(kNews)), ElementsAre()) << "this one isn't shared";
    ask("30:2:1");
    EXPECT_THAT(notes::of(follower.ask(kNews)), ElementsAre("116 op 9 1"));
}

TEST_F(Missions, LeadThePlayerOn) {
    enter();
    EXPECT_THAT(ask("30:1:103"), ElementsAre("27 no 先把眼前的事情做完吧。"));
    EXPECT_THAT(ask("30:2:649"), ElementsAre("27 no 还没有接下这个任务。"));
    EXPECT_THAT(ask("30:1:649"), ElementsAre("116 op 1 649", "27 yes "));
    const std::string sinceTheLostAnswer = "116 op 1 649";
    // The refusal comes with the note of the first success, so a client that missed that answer
    // catches up.
    EXPECT_THAT(ask("30:1:649"), ElementsAre(sinceTheLostAnswer, "27 no 这个任务已经接下了。"));
    EXPECT_THAT(ask("30:3:649"), ElementsAre("27 no 这件事只有你能做，不能放弃。"));
    // The warrior's sword comes in slot 21 and the wizard's gift is left out. Level 2 brings the
    // new attributes along, 8=120 includes the 20 silver, and 80 is the mission just completed.
    EXPECT_THAT(ask("30:2:649"),
                ElementsAre("102 slot 20: 3", "102 slot 21: 1", "116 op 2 649",
                            "101 3=280 1=2 8=120 16=180 18=22 24=28 26=9 28=17 30=9 14=246 80=649",
                            "116 op 6 103", "27 yes 获得：经验100，银币20，烤苹果×3，枫叶长剑×1"));
    EXPECT_THAT(ask("30:2:649"),
                ElementsAre("116 op 2 649", "101 80=649", "116 op 6 103", "27 no 这个任务已经完成了。"));
    EXPECT_THAT(ask("30:1:103"), ElementsAre("116 op 1 103", "27 yes "));
}

TEST_F(Missions, ShowANewLevelWhenTheScreenIsFree) {
    enter();
    ask("30:1:649");
    ask("30:2:649");
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
    // The new level isn't in the first answer above, so the request is repeated until 130 turns
    // up; afterwards it must be gone again.
    EXPECT_TRUE(comesTrue([&] { return ask("13:0") == std::vector<std::string>{"130", "17"}; }));
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
}

TEST_F(Missions, CountWhatLiesInTheBag) {
    enter([](Player& player) { player.items = {{.slot = 22, .id = 300006, .count = 1}}; });
    EXPECT_THAT(ask("30:2:901"), ElementsAre("27 no 现在还不是时候。"));
    EXPECT_THAT(ask("30:1:1"), ElementsAre("116 op 1 1", "27 yes "));
    EXPECT_THAT(ask("30:2:1"), ElementsAre("27 no 事情还没有做完呢。"));
    // Fills up instead of adding: 1 lies in the bag and mission 1 collects 3, so 2 are given
    // although the entry says 3.
    EXPECT_THAT(ask("30:2:901"), ElementsAre("102 slot 22: 3", "116 op 5 1: 3", "27 yes "));
    EXPECT_THAT(ask("30:2:901"), ElementsAre("27 yes 已经够了。"));
    // Mission 4 takes 2 of the same items, which sets the progress of mission 1 back to 3 - 2 = 1.
    // It needs no acceptance and is completed directly.
    EXPECT_THAT(ask("30:2:4"), ElementsAre("102 less in 22: 2", "116 op 5 1: 1", "101 7=9 80=4", "116 op 2 4",
                                           "27 yes 获得：金币9"));
    ask("30:2:901");
    EXPECT_THAT(ask("30:2:1"),
                ElementsAre("102 less in 22: 3", "101 2=7 80=1", "116 op 2 1", "27 yes 获得：经验7"));
}

TEST_F(Missions, CanBeGivenUpAndTakenAgain) {
    enter();
    ask("30:1:1");
    // Giving up sends the same op 2 as completing, but without a 101 note, and the mission can be
    // taken up again.
    EXPECT_THAT(ask("30:3:1"), ElementsAre("116 op 2 1", "27 yes "));
    EXPECT_THAT(ask("30:3:1"), ElementsAre("27 no 还没有接下这个任务。"));
    EXPECT_THAT(ask("30:1:1"), ElementsAre("116 op 1 1", "27 yes "));
}

TEST_F(Missions, AreRefusedWithAReason) {
    enter(fillBag);
    EXPECT_THAT(ask("30:1:3"), ElementsAre("27 no 到了5级再来吧。"));
    ask("30:1:649");
    // The gifts must fit before anything is completed, so the refusal comes without any other
    // note.
    EXPECT_THAT(ask("30:2:649"), ElementsAre("27 no 背包满了，先整理一下吧。"));
    // Unknown missions and unknown operations get no answer at all, not even a refusal.
    EXPECT_THAT(ask("30:1:9999"), ElementsAre());
    EXPECT_THAT(ask("30:9:649"), ElementsAre());
}

TEST_F(Missions, AreThereAgainAtTheNextLogin) {
    enter([](Player& player) {
        player.job = 3;
        player.level = 3;
        // Starting at 107 implies that 649 and 103, which lead there, count as completed.
        player.nextMission = 107;
    });
    ask("30:1:107");
    EXPECT_THAT(ask("30:2:107"), ElementsAre("116 op 2 107", "101 2=300 80=107", "116 op 6 601", "27 yes "));
    ask("30:1:1");

    // A second visitor of the same name logs in and receives the stored state.
    const std::string world = hex(Visitor(m_services, "小麦").ask("12"));
    const std::string accepted =
        "0001"
        "0000001D"
        "00000001" +
        std::string(32, '0');
    EXPECT_NE(world.find(accepted), std::string::npos);
    // One bit for each mission, the highest bit of a byte first. 649 = 81 * 8 + 1 gives 40 in byte
    // 81, the last of 0x52 = 82 bytes; 103 and 107 give 01 in byte 12 and 10 in byte 13.
    const std::string completed = "00000052" + std::string(24, '0') +
                                  "01"
                                  "10" +
                                  std::string(134, '0') + "40";
    EXPECT_NE(world.find(completed), std::string::npos) << "103, 107 and 649";
}

TEST_F(Missions, BringPetsWhereThereIsRoom) {
    enter([](Player& player) { player.maxPets = 2; });
    // The mission brings two pets and is refused as a whole if they don't both fit. Two places
    // aren't enough, so one is already taken; three are.
    EXPECT_THAT(ask("30:2:5"), ElementsAre(testing::StartsWith("27 no 宠物栏满了")));
    enter([](Player& player) { player.maxPets = 3; });
    EXPECT_THAT(ask("30:2:5"), testing::Contains("123").Times(2));
    EXPECT_EQ(ask("30:2:5").back(), "27 no 这个任务已经完成了。");
}

TEST_F(MainLine, CarriesTheNewcomerToTheStones) {
    // The client knows these numbers: they open menus, play pages of the story and start tutorials, which ask
    // for a level and for silver.
    struct Chapter {
        // Played in this order; level and silver are the least the player must have after the last
        // of them.
        std::vector<int> missions;
        int level;
        int silver;
    };
    const Chapter chapters[] = {
        {{649, 101, 103, 650, 106, 107, 111, 112, 120, 122, 129, 149}, 9, 800},  // a skill's second level
        {{652, 651, 151, 202}, 10, 1340},  // a coat and a weapon of the second make
        {{203, 204, 210, 214, 228, 230, 246, 304, 306, 307, 5, 6}, 13, 0},
    };
    int next = 649;
    for (const Chapter& chapter : chapters) {
        for (const int mission : chapter.missions) {
            // Stops the test before a mission is played that the story didn't lead to.
            ASSERT_EQ(next, mission);
            next = play(mission);
        }
        EXPECT_GE(attributes[kLevel], chapter.level) << "after " << chapter.missions.back();
        EXPECT_GE(attributes[kSilver], chapter.silver) << "after " << chapter.missions.back();
    }
    EXPECT_EQ(next, 655);
    EXPECT_LT(attributes[kLevel], 15) << "655 is for those who have done more than this";
}

TEST(MainLineTest, OffersAMissionOnlyWhenTheOneBeforeIsDone) {
    // Stands in for a Player in areMetBy(). Everything but one mission is completed and the level
    // is high, so that the missing mission is what has to make the conditions fail.
    struct {
        int level = 70, job = 1, notDone = 0;
        bool hasCompleted(int mission) const { return mission != notDone; }
        bool hasAccepted(int) const { return false; }
    } player;
    const services::World world("resources", packedWorld(), "");
    for (const auto& [id, mission] : world.missions) {
        if (!mission.isMain || mission.repeats) continue;
        player.notDone = id;
        // If this fails, the next mission lacks a condition that names the one before it.
        EXPECT_FALSE(world.missions.at(mission.next).conditions.areMetBy(player))
            << mission.next << " would be offered before " << id << ", and refused";
    }
}

TEST(NewcomerTest, BeginsNowhereBesideTheMainLine) {
    constexpr int32_t kTea = 1;
    services::World world("resources", packedWorld(), "");
    // Being a mission isn't enough for a start: this one is off the main line, so nothing would
    // tell which missions come before it.
    EXPECT_THROW(services::settle(world, "小麦", [](Player& player) { player.nextMission = kTea; }),
                 std::invalid_argument);
}
