/*
 * Checks how a sheep evolves into a ram, which uses up helper pets. The fixture gives the player a
 * second sheep and several helpers, then lays the evolution popup over the pet scene. After the
 * press, the server's answer starts an animation that blocks touches, and its end refreshes the
 * popup. The tests cover the automatic and the chosen helper, the tutorial and a pet that has
 * disappeared.
 */
#include "game/view/pet/TAVPetEvolutionPopupView.h"

#include "engine/sprite/QVSprite.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetEvolutionAni.h"
#include "game/view/pet/PanelPetHead.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/world/TAVWorldScene.h"
#include "services/Player.h"
#include "tests/support/InThePetWindow.h"

using engine::TestDriver;

namespace {

constexpr int32_t kSheep = 40210001, kRam = 40210002, kFawn = 1, kHedgehog = 2;
constexpr int32_t kMissionWithEvolution = 122;

class PetEvolution : public InThePetWindow {
protected:
    /// Two sheep, and those who help them grow: fawns of the levels 5, 1 and 3, and hedgehogs.
    static void enterWithHelpers() {
        // They follow the first sheep in this order, so the fawns are pet(1) to pet(3) and the
        // second sheep is pet(6).
        constexpr std::pair<int32_t, int32_t> kOthers[] = {{kFawn, 5},     {kFawn, 1},     {kFawn, 3},
                                                           {kHedgehog, 1}, {kHedgehog, 1}, {kSheep, 1}};
        enter([&](services::Player& player) {
            player.silver = 1000;
            player.nextMission = kMissionWithEvolution;
            for (const auto& [kind, level] : kOthers) {
                // Each helper starts as a copy of the first pet; only kind and level are replaced.
                player.pets.push_back(player.pets.front());
                player.pets.back().model = kind;
                player.pets.back().level = level;
            }
        });
        openWindow();
    }

    static void openPopup(int32_t petID) {
        auto* popup = TAVPetEvolutionPopupView::create();
        popup->setPet(player().getPet(petID));
        runningScene<TAVPetScene>()->addChild(popup);
        TestDriver::frame();
    }
    // A real tap on the closing button and not a call of onClose, so it also shows whether touches
    // get through.
    static void closePopup() { TestDriver::tap(444, 702); }

    static std::vector<int16_t> levelsOfFawns() {
        std::vector<engine::Ref<TAVPet>> pets;
        player().getPetList(pets);
        std::vector<int16_t> levels;
        for (const TAVPet* pet : pets)
            if (pet->m_modelId == kFawn) levels.push_back(pet->m_level);
        return levels;
    }

    static void letTheChangePass() {
        constexpr int kFrames = 150;
        QVSprite::setSpeedSource([] { return 10; });  // a frame of an effect in each of the screen
        // 150 frames of 1/15 second make 10 seconds, by which time the animation must have ended.
        TestDriver::frames(kFrames, 1.f / 15);
        // The speed source is global, so it is reset for whatever runs next.
        QVSprite::setSpeedSource(nullptr);
    }
};

}  // namespace

TEST_F(PetEvolution, ChangesThePetBeforeThePlayersEyes) {
    enterWithHelpers();
    // Both ids are taken before the first change uses up any helpers.
    const int32_t first = pet(0), second = pet(6);
    openPopup(first);
    Screen::press("进化");
    Screen::waitUntil([] { return Screen::foremost<PanelPetEvolutionAni>() != nullptr; }, "the change");
    closePopup();
    EXPECT_TRUE(Screen::shows("宠物进化")) << "nothing can be touched meanwhile";
    letTheChangePass();
    EXPECT_FALSE(Screen::foremost<PanelPetEvolutionAni>());
    EXPECT_TRUE(Screen::shows("花冠大角羊"));
    EXPECT_TRUE(Screen::shows("????")) << "that is its last form";
    // Of the levels 5, 1 and 3 the popup picked 1 by itself.
    EXPECT_EQ(levelsOfFawns(), (std::vector<int16_t>{5, 3})) << "the weakest one has gone";
    EXPECT_TRUE(TutorialMgr::instance()->isTutorialDone(TutorialData::PetImprove2)) << "no lesson is needed";
    closePopup();
    EXPECT_FALSE(Screen::shows("宠物进化"));

    openPopup(second);
    TestDriver::tap(Screen::all<PanelPetHead>().front());
    // Picks the fawn of level 5 in place of the weaker one, so only the level 3 is left
    // afterwards.
    Screen::press("  LV5(R0)");
    Screen::press("进化");
    Screen::waitUntil([&] { return player().getPet(second)->m_modelId == kRam; }, "the second ram");
    EXPECT_EQ(levelsOfFawns(), (std::vector<int16_t>{3})) << "the player has chosen the other one";
}

TEST_F(PetEvolution, IsTaughtByAFinger) {
    enterWithHelpers();
    followFinger(TutorialData::PetImprove2, [](const TutorialStep& step) {
        // Other steps of the lesson need no extra wait; after this one the finger can go on only
        // when the animation is over.
        if (!step.text.ends_with("开始进化")) return;
        Screen::waitUntil([] { return Screen::foremost<PanelPetEvolutionAni>() != nullptr; }, "the change");
        letTheChangePass();
    });
    EXPECT_EQ(player().getPet(pet(0))->m_modelId, kRam);
    waitForScene<TAVWorldScene>("the map");
}

TEST_F(PetEvolution, IsEmptyAfterTheChangeWhenThePetHasGone) {
    constexpr int32_t kNobody = 999999;
    enterWithHelpers();
    openPopup(pet(0));
    EXPECT_FALSE(Screen::shows("????"));
    // Stands in for an answer about an unknown pet: the animation still plays, and then the popup
    // has no next form to show.
    runningScene<TAVPetScene>()->refreshEvolution(kNobody);
    EXPECT_TRUE(Screen::foremost<PanelPetEvolutionAni>());
    letTheChangePass();
    EXPECT_FALSE(Screen::foremost<PanelPetEvolutionAni>());
    EXPECT_TRUE(Screen::shows("????"));
}
