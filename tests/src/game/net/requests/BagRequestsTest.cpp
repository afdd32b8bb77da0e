/*
 * Compares what the client believes about its player with what the services work out. The first
 * test fills a newcomer, enters, and reads the strength of the player and of the first pet from
 * the client's attributes. It sets them against totalOf, which gets the same newcomer and the
 * tables. The second test takes a coat off and puts it on again, and follows the figure's icon and
 * the bag.
 */
#include <gmock/gmock.h>

#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/BagRequests.h"
#include "services/Tables.h"
#include "services/fights/Totals.h"
#include "tests/PackedWorld.h"
#include "tests/support/InTheGame.h"

using services::Player;
using services::Strength;

namespace {

// Works for the player and for a pet alike, since both give their numbers through get with the
// same attribute ids.
template <class Model>
Strength strengthOf(Model& model) {
    return {
        .hitPoints = model.get(TAVAttrID::HpMax),
        .speed = model.get(TAVAttrID::Speed),
        .meleeAttack = model.get(TAVAttrID::AtkMelee),
        .magicAttack = model.get(TAVAttrID::AtkMagic),
        .meleeDefence = model.get(TAVAttrID::DefMelee),
        .magicDefence = model.get(TAVAttrID::DefMagic),
        .hitRate = model.get(TAVAttrID::HitRate),
        .dodge = model.get(TAVAttrID::Dodge),
        .critical = model.get(TAVAttrID::Critical),
        .resilience = model.get(TAVAttrID::Resilience),
    };
}

// Keyed by name, so a failed comparison prints which value differs and not just a row of numbers.
std::map<std::string, int32_t> byName(Strength strength) {
    std::map<std::string, int32_t> values;
    strength.fields([&values](const char* name, int32_t value) { values[name] = value; });
    return values;
}

}  // namespace

/// What things can do; the servers' answers are tested in tests/services/ThingsTest.cpp.
using BagRequestsTest = InTheGame;

TEST_F(BagRequestsTest, LeaveBothSidesWithTheSameStrength) {
    constexpr int32_t kHat = 100061, kCourage = 150013, kHearts = 150042;
    Player known;
    enter([&](Player& newcomer) {
        newcomer.level = 50;
        newcomer.skills = {{.id = 1}, {.id = 4, .level = 3}};  // the second is always at work
        newcomer.items = {
            {.slot = 3, .id = 100060, .improvement = 12, .gems = {530014, 530033, 0, 0, 0, 530062}}};
        // Pieces 0 to 3 get the ids 100061 to 100064 and the improvements 0 to 3. They go to slots
        // 0, 1, 2 and 5, because the item above already holds slot 3.
        for (int32_t piece = 0; piece < 4; piece++)
            newcomer.items.push_back(
                {.slot = piece == 3 ? 5 : piece, .id = kHat + piece, .improvement = piece});
        newcomer.blessings = {{.buff = kCourage, .end = INT64_MAX}, {.buff = kHearts, .end = INT64_MAX}};
        // Copied last, so that it holds all that was set above along with the pets the newcomer
        // came with.
        known = newcomer;
    });
    const services::Tables tables(packedWorld() / "res/table.db");
    EXPECT_EQ(byName(strengthOf(player())), byName(totalOf(known, tables)));
    std::vector<engine::Ref<TAVPet>> pets;
    player().getPetList(pets);
    EXPECT_EQ(byName(strengthOf(*pets.front())), byName(totalOf(known.pets.front(), known, tables)));
}

TEST_F(BagRequestsTest, DressTheFigure) {
    constexpr int32_t kCoat = 100002;
    constexpr char kCoatOfFigure = 5;
    enter();
    const auto look = [] { return player().m_icon.get(kCoatOfFigure); };
    // Remembered as the first look: the coat must change it when it goes and bring back exactly
    // this value when it returns.
    const int32_t dressed = look();
    BagRequests::sendUnEquipItem(kCoat, 1);
    Screen::waitUntil([&] { return look() != dressed; }, "another look");
    constexpr int16_t slot = 24;
    Screen::waitUntil([] { return player().getBag()->getPlayerItemBySlotPos(slot) != nullptr; }, "the coat");
    comeBack();
    EXPECT_NE(look(), dressed);
    BagRequests::sendEquipItem(kCoat, slot);
    Screen::waitUntil([&] { return look() == dressed; }, "the first look");
}
