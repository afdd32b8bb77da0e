/*
 * Checks that evolving a pet is refused while the formation around it is too strong for its owner,
 * and that the pets with a serial number in the table can really be had. The first test plays it
 * through requests and reads the replies as notes. The second collects the pets that the world
 * gives directly, then adds evolutions until no new ones appear, and holds the table against that
 * set.
 */
#include <gmock/gmock.h>

#include <algorithm>
#include <set>

#include "services/World.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using namespace services;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

using Pets = VisitorTest;

namespace {

/// The models of all pets that a player can get in the valley, and those into which they evolve.
std::set<int32_t> petsToHave(const World& world) {
    std::set<int32_t> pets;
    for (const auto& [id, monster] : world.monsters) pets.insert(monster.pet);
    for (const auto& [id, mission] : world.missions) pets.insert(mission.pets.begin(), mission.pets.end());
    for (const auto& [id, shop] : world.shops)
        for (const pack::Shop::Offer& offer : shop.offers) {
            constexpr int32_t kEgg = 36;
            const Tables::Row item = world.tables.row("tbl_item", offer.item);
            if (item.number("type") == kEgg) pets.insert(item.number("value1"));
        }
    constexpr int32_t kFirstSheep = 40210001, kNobody = 0;
    constexpr const char* kNeeded[] = {"improvePet", "reqPetGroup1", "reqPetGroup2", "reqPetGroup3",
                                       "reqPetGroup4"};
    // Zero has to be in the set, as an evolution that needs fewer others has 0 in the columns left
    // over. Without it, all_of would turn such a row down.
    pets.insert({kFirstSheep, kNobody});

    // A single pass isn't enough: a row may need a pet that only a later row brings. So the passes
    // go on until one leaves the size as it was. The set never shrinks and the table is finite, so
    // this ends.
    size_t before = 0;
    while (before != pets.size()) {
        before = pets.size();
        for (const Tables::Row& evolution : world.tables.rows("tbl_pet_improve")) {
            const bool isWithinReach = std::ranges::all_of(
                kNeeded, [&](const char* who) { return pets.contains(evolution.number(who)); });
            if (isWithinReach) pets.insert(evolution.number("newPet1"));
        }
    }
    return pets;
}

}  // namespace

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
    // No function is known for 36 in kNotes, so its note is the bare id. As it is the only
    // control, no attribute has changed, and the silver is still there for the second try.
    EXPECT_THAT(ask(kEvolve), ElementsAre("36")) << "with three others he is too much";
    ask("38:3:5");
    // Attribute 8 is the silver: the evolution takes all 500.
    EXPECT_THAT(ask(kEvolve), Contains(StartsWith("101 8=0")));
}

TEST(PetsOfTheEncyclopaedia, CanAllBeHad) {
    const World world("resources", packedWorld(), "");
    const std::set<int32_t> pets = petsToHave(world);
    // Kinds with the serial number 0 pass without being looked up.
    for (const Tables::Row& kind : world.tables.rows("tbl_pet_model"))
        EXPECT_TRUE(kind.number("serialID") == 0 || pets.contains(kind.number("id"))) << kind.text("name");
}
