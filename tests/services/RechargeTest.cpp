/*
 * Checks what a payment for diamonds brings and when it is refused. Request 51 is answered at once
 * with yes or no in control 49, but the goods come with the reply to the next request, which is
 * why the tests ask for news afterwards.
 */
#include <gmock/gmock.h>

#include "services/Player.h"
#include "tests/services/VisitorTest.h"

using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

class Recharge : public VisitorTest {
protected:
    /// With 10 diamonds, and nothing in the bag.
    void enter(const Change& change = [](Player&) {}) {
        // The test's own change runs last, so it can fill the emptied bag again or set other
        // diamonds.
        VisitorTest::enter([&](Player& player) {
            player.items.clear();
            player.diamonds = 10;
            change(player);
        });
    }
    /// What comes with the next reply.
    std::vector<std::string> news() { return ask("13:0"); }
};

}  // namespace

TEST_F(Recharge, BringsDiamondsVipLevelAndGiftsAfterThePayment) {
    enter();
    EXPECT_THAT(ask("51:1"), ElementsAre("49 yes "));
    EXPECT_THAT(news(), ElementsAre("102 slot 20: 1", "102 slot 21: 1", "102 slot 22: 1",
                                    "101 6=70 47=1 50=6", "17"));
    EXPECT_THAT(news(), ElementsAre("17")) << "once";
    EXPECT_THAT(ask("51:2"), ElementsAre("49 yes "));
    // The numbers add up over both payments: 10 + 60 + 300 diamonds make 370, and 6 + 30 paid make
    // 36.
    EXPECT_THAT(news(), Contains("101 6=370 47=2 50=36")) << "without the gifts for the first time";
}

TEST_F(Recharge, ChangesNothingWhenItIsRefused) {
    enter(fillBag);
    EXPECT_THAT(ask("51:1"), ElementsAre(StartsWith("49 no 背包满了")))
        << "there is no room for the first gifts";
    EXPECT_THAT(ask("51:99"), ElementsAre(StartsWith("49 no 这份钻石")));
    enter([](Player& player) {
        fillBag(player);
        // Having paid before, he gets no first gifts any more, so it is the second offer's own
        // gifts that find no room.
        player.paid = 6;
    });
    EXPECT_THAT(ask("51:2"), ElementsAre(StartsWith("49 no 背包满了"))) << "nor for this one";
    enter([](Player& player) { player.diamonds = 999'990; });
    EXPECT_THAT(ask("51:1"), ElementsAre(StartsWith("49 no 钻石太多了")));
    EXPECT_THAT(news(), ElementsAre("17"));
}

TEST_F(Recharge, TakesNoVipLevelAway) {
    enter([](Player& player) { player.vipLevel = 3; });
    ask("51:1");
    // The notes of one control are joined into one text, so this exact match also shows that
    // attribute 47, the VIP level, isn't sent.
    EXPECT_THAT(news(), Contains("101 6=70 50=6"));
}
