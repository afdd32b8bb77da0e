#include <gmock/gmock.h>

#include "tests/services/VisitorTest.h"

using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

using Pets = VisitorTest;

TEST_F(Pets, EvolveInTheFormationAsFarAsTheirOwnerCanLeadThem) {
    enter([](Player& player) {
        constexpr int32_t kSheep = 40210001, kFawn = 1, kHedgehog = 2, kFrog = 3;
        player.silver = 500;
        player.pets.resize(6, player.pets.front());  // they are called 1 to 6, and the first one comes along
        for (size_t i = 0; const int32_t kind : {kSheep, kFawn, kHedgehog, kFawn, kHedgehog, kFrog})
            player.pets[i++].model = kind;
    });
    constexpr const char* kEvolve = "38:5:1:0:4:2:3:0:0";
    for (const char* place : {"38:2:4:0", "38:2:5:1", "38:2:6:2"}) ask(place);
    EXPECT_THAT(ask(kEvolve), ElementsAre("36")) << "with three others he is too much";
    ask("38:3:5");
    EXPECT_THAT(ask(kEvolve), Contains(StartsWith("101 8=0")));
}
