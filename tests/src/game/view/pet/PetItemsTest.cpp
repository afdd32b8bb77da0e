/*
 * Checks that the fruit popup offers what fits a pet's kind of attack and copes with a maximum of
 * 0. The fixture enters the game, waits for the pet scene and lays the popup over it directly,
 * without pressing through the window. The popup is then refilled with made-up pets, and the test
 * reads its texts and bars.
 */
#include <cmath>

#include "game/data/pet/TAVPet.h"
#include "game/scene/TAVPetScene.h"
#include "game/view/pet/TAVPetFruitPopupView.h"
#include "game/view/widget/TAVBar.h"
#include "tests/support/InTheGame.h"
#include "tests/support/PetOfKind.h"

using services::Item;
using services::Player;

namespace {

class PetItems : public InTheGame {
protected:
    /// With these in the bag, in the window of the pets.
    static void enterWith(const std::vector<Item>& items, int32_t petLevel) {
        enter([&](Player& player) {
            player.pets.front().level = petLevel;
            player.items.insert(player.items.end(), items.begin(), items.end());
        });
        TAVSceneManager::gotoPet();
        // open() uses the running scene without a check, so the change of scene must be complete
        // first.
        Screen::waitUntil([] { return runningScene<TAVPetScene>() != nullptr; }, "the pets");
    }

    static TAVPet* pet() {
        std::vector<engine::Ref<TAVPet>> pets;
        CWorld::instance()->getMyPlayerData()->getPetList(pets);
        // at() throws if the player has no pet.
        return pets.at(0);
    }

    template <class Popup>
    static Popup* open() {
        Popup* popup = Popup::create();
        popup->setPet(pet());
        runningScene<TAVPetScene>()->addChild(popup);
        return popup;
    }
};

}  // namespace

TEST_F(PetItems, FruitsFitTheKindOfAttack) {
    constexpr int32_t kMelee = 1, kMagic = 2, kNeither = 0;
    enterWith({}, 1);
    auto* popup = open<TAVPetFruitPopupView>();
    for (const auto& [attackType, melee, magic] :
         {std::tuple(kMelee, true, false), {kMagic, false, true}, {kNeither, false, false}}) {
        TAVPet* other = petOfKind(1, 50);
        other->set(TAVAttrID::AtkType, attackType);
        popup->setPet(other);
        // Each round expects one attack line, the other, or neither; a line left from the round
        // before would fail.
        EXPECT_EQ(Screen::showsPart("物攻:0/"), melee) << attackType;
        EXPECT_EQ(Screen::showsPart("魔攻:0/"), magic) << attackType;
    }

    TAVPet* weak = petOfKind(1, 1);
    weak->set(TAVAttrID::BaseSpeed, 0);  // too little for any fruit
    popup->setPet(weak);
    EXPECT_TRUE(Screen::shows("速度:0/0"));
    for (const TAVBar* bar : Screen::all<TAVBar>()) EXPECT_TRUE(std::isfinite(bar->getBarPercent()));
    // Makes sure that the loop above had bars to look at.
    EXPECT_EQ(Screen::all<TAVBar>().size(), 9u);
}
