/*
 * Gives the servers a game.cfg of their own and checks that its limits and prices decide what a
 * purchase yields.
 */
#include <gmock/gmock.h>

#include "services/Player.h"
#include "tests/services/VisitorTest.h"

using testing::Contains;

namespace {

constexpr const char* kConstants = R"(
MAX_ENERGY=7
COST_BUY_PET_SLOT_MONEY1=3
MAX_PET_SLOT_COUNT=11
)";

class ConstantsOfTheClient : public VisitorTest {
protected:
    ConstantsOfTheClient() : VisitorTest({{"game.cfg", kConstants}}) {}
};

}  // namespace

TEST_F(ConstantsOfTheClient, HoldForTheServersToo) {
    enter([](services::Player& player) {
        player.diamonds = 10;
        player.energy = 1;
    });
    EXPECT_THAT(ask("34:3"), Contains("133 7")) << "energy for today's first purchase";
    // Ten diamonds less the 3 for the place leave 7, so the energy bought before cost nothing; 82
    // now stands at the maximum of 11.
    EXPECT_THAT(ask("38:4"), Contains("101 6=7 82=11")) << "a place for a pet";
    EXPECT_THAT(ask("38:4"), testing::Not(Contains(testing::StartsWith("101 ")))) << "there are no more";
}
