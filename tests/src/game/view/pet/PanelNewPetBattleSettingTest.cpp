/*
 * Plays through the arrangement of pets for a fight, by taps on the free places, by the tutorial's
 * finger, by direct requests and in a single cell. Mostly a change goes to the server, and the
 * tests wait until the player's record or the window shows it. In all of them pet(0) is the sheep
 * the character already has, and the pets passed to enterWith() follow from pet(1) on.
 */
#include "game/view/pet/PanelNewPetBattleSetting.h"

#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/PetRequests.h"
#include "game/view/pet/PanelPetBattleGrid.h"
#include "game/view/pet/PanelPetBattleInfo.h"
#include "game/view/pet/PanelPetMenuList.h"
#include "game/view/world/TAVWorldScene.h"
#include "tests/support/InThePetWindow.h"

using engine::Button;
using PetFormation = InThePetWindow;

namespace {

constexpr int32_t kMain = TAVPlayer::MainBattlePosition;

/// The buttons that still take a pet, by their places.
std::vector<int> freePlaces() {
    // Sorted, as the order of the buttons on the screen needn't be that of their places.
    std::vector<int> places;
    for (const Button* button : Screen::all<Button>())
        if (button->title() == "空位" && button->isEnabled()) places.push_back(button->tag());
    std::ranges::sort(places);
    return places;
}

// Does nothing if no free place has this number; the test then fails at its next check.
void pressPlace(int place) {
    for (Button* button : Screen::all<Button>())
        if (button->title() == "空位" && button->tag() == place) return engine::TestDriver::tap(button);
}

}  // namespace

TEST_F(PetFormation, PutsARestingPetWhereThePlayerTaps) {
    enterWith({1});
    Screen::press("布阵");
    // One of five pets fights: the sheep, before the player has done anything.
    Screen::waitFor("1/5");
    EXPECT_TRUE(Screen::shows("5/" + std::to_string(player().getLP())));

    constexpr int32_t kFirst = 0, kLast = 9;
    pressPlace(kLast);
    Screen::waitFor("选择宠物");
    EXPECT_EQ(Screen::all<PanelPetMenuList>().size(), 1u) << "the sheep fights already";
    Screen::press("小斑鹿");
    Screen::waitFor("2/5");
    EXPECT_EQ(player().getBattlePetIDByPos(kLast), pet(1));
    EXPECT_FALSE(Screen::shows("选择宠物"));

    // Sheep and deer both fight now, so there is a notice in place of an empty list.
    pressPlace(kFirst);
    Screen::waitFor("没有可以选择的宠物！");

    // The last button of the panel is the one that takes the deer out, so this depends on the
    // order in which the panel holds its buttons.
    const std::vector<Button*> crosses = shown<Button>(Screen::foremost<PanelPetBattleInfo>());
    engine::TestDriver::tap(crosses.back());
    Screen::waitFor("1/5");
    EXPECT_FALSE(player().isBattlePet(pet(1)));

    pressPlace(kLast);
    EXPECT_TRUE(Screen::shows("选择宠物")) << "the place is free at once";
}

TEST_F(PetFormation, TakesNoSecondPetForAPlace) {
    enterWith({});
    Screen::press("布阵");
    auto* formation = Screen::foremost<PanelNewPetBattleSetting>();
    const int32_t sheep = pet(0);
    // Here the record is changed directly, without a request, and the window learns of it only
    // through setPetBattleState().
    player().unsetBattlePet(kMain);
    formation->setPetBattleState();
    const std::vector<int> all = {0, 1, 2, 3, 4, 6, 7, 8, 9};  // 5 is the player's own
    EXPECT_EQ(freePlaces(), all);
    for (const int place : all) {
        player().setBattlePet(place, sheep);
        formation->setPetBattleState();
        std::vector<int> others = all;
        std::erase(others, place);
        EXPECT_EQ(freePlaces(), others);
        // Each round must begin with all nine places free, or the expected list would lack more
        // than one.
        player().unsetBattlePet(place);
    }
}

TEST_F(PetFormation, IsTaughtByAFinger) {
    constexpr int32_t kFirst = 0;
    enterWith({1});
    followFinger(TutorialData::UsePetEgg4);
    // The finger leads through the whole lesson; its result is the deer on the first place.
    Screen::waitUntil([] { return player().getBattlePetIDByPos(kFirst) == pet(1); }, "the deer");
    waitForScene<TAVWorldScene>("the map");
}

TEST_F(PetFormation, BeginsWithTheFirstPetBesideThePlayer) {
    enterWith({1});
    // The main place must be empty first. The deer rests as well, so the sheep's return shows that
    // the first pet is chosen.
    PetRequests::sendUnsetBattlePet(pet(0));
    Screen::waitUntil([] { return player().getMainBattlePetID() == 0; }, "a rest for the sheep");
    PanelNewPetBattleSetting::setMainPetBattle();
    Screen::waitUntil([] { return player().getMainBattlePetID() == pet(0); }, "the sheep");
}

TEST_F(PetFormation, ArrangesPetsCellByCell) {
    constexpr int32_t kPlace = 3;
    // The second sheep becomes pet(1), which makes the deer pet(2).
    enterWith({40210001, 1});  // a second sheep can't fight beside the first
    const auto cell = engine::Ref<PanelPetBattleGrid>(PanelPetBattleGrid::createView());
    cell->setPos(kPlace);
    cell->refreshView();
    runningScene<TAVPetScene>()->addChild(cell);
    Screen::press("点击选择宠物");
    Screen::waitFor("选择宠物");
    // Of three pets only the deer is offered: one sheep fights already, and the other is shut out
    // by it.
    ASSERT_EQ(Screen::all<PanelPetMenuList>().size(), 1u);
    Screen::press("小斑鹿");
    Screen::waitUntil([] { return player().getBattlePetIDByPos(kPlace) == pet(2); }, "the deer");

    // The cell stands here without the window around it, so the test has to hand it the new pet
    // itself.
    cell->setTAVPet(player().getPet(pet(2)));
    cell->refreshView();
    EXPECT_TRUE(Screen::shows("LV1（领导力：7） "));
    Screen::press("休息");
    Screen::waitUntil([] { return !player().isBattlePet(pet(2)); }, "a rest");
}
