/*
 * Sends pet requests to the servers as a player in the game and checks both the message on the
 * screen and what the client then knows. A test sets up the stored player with enter, sends
 * through TAVMsgHelper, and waits for the screen or the data to change before it compares
 * anything. After comeBack the same values are checked again, so they have to come from the
 * servers and not just from the client's memory.
 */
#include <gmock/gmock.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "tests/support/InTheGame.h"

using services::Player;
using testing::ElementsAre;

namespace {

constexpr int32_t kFirstSlot = 20;

/// What the client knows of its pets when it has asked the servers for something.
class PetRequests : public InTheGame {
protected:
    static TAVPlayer& player() { return *CWorld::instance()->getMyPlayerData(); }
    // Looks the pet up anew at each call, so that no test holds on to one across enter or
    // comeBack. The list's own references end here, so the result is good only while the player
    // keeps the pet; at throws if there is no such pet.
    static TAVPet& pet(size_t number = 0) {
        std::vector<engine::Ref<TAVPet>> pets;
        player().getPetList(pets);
        return *pets.at(number);
    }
    static int32_t count(int32_t item) { return player().getBag()->getItemCountFromBag(item); }
    static std::vector<int32_t> automaticSkills() {
        std::vector<int32_t> skills;
        for (int32_t i = 0; i < 4; i++) skills.push_back(pet().getAutoSkill(i));
        return skills;
    }
};

}  // namespace

TEST_F(PetRequests, RaiseSkillsWithBooks) {
    constexpr int32_t kBite = 1601, kLick = 1604, kBook = 310020;
    enter([](Player& player) {
        player.pets.front().level = 10;
        // No level is given, which counts as 1: the first book raises it to 2.
        player.pets.front().skills = {{.id = kBite}};
        player.items = {{.slot = kFirstSlot, .id = kBook, .count = 3}};
    });
    const auto learn = [](int32_t skill) { TAVMsgHelper::sendPetLearnSkill(pet().m_id, skill); };
    learn(kBite);
    Screen::waitFor("花环羊的“咬一口”升到了2级。");
    EXPECT_EQ(pet().getSkill(kBite)->level, 2);
    EXPECT_EQ(count(kBook), 2);

    // Neither refusal may cost a book, so the count stays at the 2 left by the first lesson.
    learn(kBite);
    Screen::waitFor("花环羊到了17级才能学。");
    learn(kLick);
    Screen::waitFor("花环羊还没有学会这个技能。");
    comeBack();
    EXPECT_EQ(pet().getSkill(kBite)->level, 2);
    EXPECT_EQ(count(kBook), 2);

    enter([](Player& player) {
        player.pets.front().level = 120;
        player.pets.front().skills = {{.id = kBite, .level = 2}, {.id = kLick, .level = 5}};
        player.items = {{.slot = kFirstSlot, .id = kBook, .count = 2}};
    });
    learn(kBite);
    Screen::waitFor("要有3本“宠物的图画书”才行。");
    learn(kLick);
    Screen::waitFor("这个技能已经满级了。");
    EXPECT_EQ(count(kBook), 2);
}

TEST_F(PetRequests, KeepTheOrderOfSkills) {
    constexpr int32_t kBite = 1601, kRoll = 1602, kFur = 1605, kUnknown = 1603;
    enter([](Player& player) { player.pets.front().skills = {{.id = kBite}, {.id = kFur}, {.id = kRoll}}; });
    EXPECT_THAT(automaticSkills(), ElementsAre(kBite, kRoll, 0, 0)) << "as they were learnt";
    // A skill that can't be automatic leaves a 0 in its place, and the others don't move up: the
    // second and third become 0 while kBite stays fourth.
    TAVMsgHelper::sendSetPetAutoSkill(pet().m_id, {kRoll, kUnknown, kFur, kBite});
    // The first place held kBite until now, so kRoll there shows that the change has come.
    Screen::waitUntil([] { return pet().getAutoSkill(0) == kRoll; }, "the new order");
    EXPECT_THAT(automaticSkills(), ElementsAre(kRoll, 0, 0, kBite));
    comeBack();
    EXPECT_THAT(automaticSkills(), ElementsAre(kRoll, 0, 0, kBite));
}
