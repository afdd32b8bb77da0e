/*
 * Checks donations of diamonds for silver, the rewards for them, and prayers at the well. The
 * tests set purse, bag and counters through enter, send requests with 37 or 59, and compare the
 * notes that come back. Since the purse starts at nought and the well holds only bread, the
 * expected totals can be worked out by hand.
 */
#include <gmock/gmock.h>

#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "services/parts/Donations.h"
#include "tests/services/VisitorTest.h"

using services::DaysWork;
using services::Donations;
using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

constexpr int32_t kCharm = 60000001, kBread = 50013;

class Blessing : public VisitorTest {
protected:
    /// The well has only bread.
    Blessing() : VisitorTest(Sources{{"offers.txt", "well\n  gives 2 of 50013 with 3 shares\n"}}) {}

    /// Nothing in purse and bag.
    void enter(const Change& change = [](Player&) {}) {
        // Empties first and lets change fill in afterwards; the other way round, the diamonds and
        // items that a test asks for would be wiped.
        VisitorTest::enter([&](Player& player) {
            player.items.clear();
            player.diamonds = player.silver = 0;
            change(player);
        });
    }
};

}  // namespace

TEST_F(Blessing, TakesDiamondsForSilver) {
    enter([](Player& player) { player.level = 20; });
    for (const char* count : {"56=1", "56=2"}) {
        const std::vector<std::string> answer = ask("37:1:1");
        EXPECT_THAT(answer,
                    ElementsAre(testing::AllOf(StartsWith("101 8="), testing::EndsWith(count)), "35 yes "))
            << "the first two cost nothing";
    }
    EXPECT_THAT(ask("37:1:1"), ElementsAre("35 no 钻石不够。"));

    enter([](Player& player) {
        player.diamonds = 100;
        player.part<Donations>().made = 19;
    });
    // The 20th donation costs 90, so 100 diamonds become 10. It's also the last of the day for
    // this player, and the next is refused for that reason.
    EXPECT_THAT(ask("37:1:1"), Contains(StartsWith("101 6=10 ")));
    EXPECT_THAT(ask("37:1:1"), ElementsAre(StartsWith("35 no 今天的捐献次数")));
    EXPECT_THAT(ask("37:1:10"), ElementsAre("35 no 该功能vip5开放"));
    EXPECT_THAT(ask("37:1:5"), ElementsAre());

    enter([](Player& player) {
        player.diamonds = 200;
        player.vipLevel = 5;
    });
    EXPECT_THAT(ask("37:1:10"), Contains("35 yes "));
    EXPECT_THAT(ask("37:1:1"), ElementsAre("35 no 钻石不够。"));
}

TEST_F(Blessing, RewardsDonationsOneAfterTheOther) {
    enter([](Player& player) { player.part<Donations>().made = 5; });
    EXPECT_THAT(ask("37:2"), ElementsAre("102 slot 20: 1", "101 57=1", "35 yes "));
    // Each request hands out one reward: first the one for 1 donation, then the one for 5. The
    // next wants 10, and only 5 have been made.
    EXPECT_THAT(ask("37:2"), ElementsAre("102 slot 20: 2", "102 slot 21: 3", "101 57=5", "35 yes "));
    EXPECT_THAT(ask("37:2"), ElementsAre("35 no 捐献满10次才能领。"));
    enter([](Player& player) { player.part<Donations>().made = player.part<Donations>().rewarded = 50; });
    EXPECT_THAT(ask("37:2"), ElementsAre(StartsWith("35 no 今天的奖励都领完了")));
    enter([](Player& player) {
        player.part<Donations>().made = 5;
        fillBag(player);
    });
    EXPECT_THAT(ask("37:2"), ElementsAre(StartsWith("35 no 背包满了")));
}

TEST_F(Blessing, CountsDonationsAnewEachDay) {
    enter([](Player& player) {
        player.part<Donations>().made = player.part<Donations>().rewarded = 5;
        // The counters belong to this past day, so the next donation counts as 1 and not as 6.
        player.part<DaysWork>().day = 20200101;
    });
    EXPECT_THAT(ask("37:1:1"), Contains(testing::EndsWith("56=1")));
}

TEST_F(Blessing, TakesACharmForOnePrayerBeforeDiamonds) {
    enter([](Player& player) {
        player.diamonds = 2500;
        player.items = {{.slot = 20, .id = kCharm}};
    });
    EXPECT_THAT(ask("59:1"), ElementsAre("102 slot 20: 2", "57 yes ")) << "in the place of the charm";
    EXPECT_THAT(ask("59:1"), ElementsAre("102 slot 20: 4", "101 6=2250", "57 yes "));
    // Costs 2250, nine times the 250 of a single prayer, and gives ten times 2 pieces of bread: 4
    // + 20 = 24.
    EXPECT_THAT(ask("59:2"), ElementsAre("102 slot 20: 24", "101 6=0", "57 yes "));
    EXPECT_THAT(ask("59:1"), ElementsAre("57 no 钻石不够。"));
    enter([](Player& player) {
        // Just enough for one prayer, so only the full bag can be the reason to refuse.
        player.diamonds = 250;
        fillBag(player);
    });
    EXPECT_THAT(ask("59:1"), ElementsAre("57 no 先在背包里空出1格吧。"));
}
