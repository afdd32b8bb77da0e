#include "game/view/pet/TAVPetEvolutionPopupView.h"

#include "engine/sprite/QVSprite.h"
#include "game/view/pet/PanelPetEvolutionAni.h"
#include "tests/support/InThePetWindow.h"
#include "tests/support/PetOfKind.h"

namespace {

class PetEvolution : public InThePetWindow {
protected:
    static void openPopup(int32_t petID) {
        auto* popup = TAVPetEvolutionPopupView::create();
        popup->setPet(player().getPet(petID));
        runningScene<TAVPetScene>()->addChild(popup);
        engine::TestDriver::frame();
    }

    /// As the server tells it: the new form has the old id.
    static void evolve(int32_t petID, int32_t kind) {
        TAVPet* evolved = petOfKind(kind, 30);
        evolved->m_id = petID;
        player().addPet(evolved);
        runningScene<TAVPetScene>()->refreshEvolution(petID);
    }
};

}  // namespace

TEST_F(PetEvolution, ChangesThePetBeforeThePlayersEyes) {
    enterWith({});
    openPopup(pet(0));
    EXPECT_TRUE(Screen::shows("花环羊"));
    EXPECT_FALSE(Screen::shows("????"));

    evolve(pet(0), 14);
    ASSERT_TRUE(Screen::foremost<PanelPetEvolutionAni>());
    engine::TestDriver::tap(444, 702);  // the cross of the popup
    EXPECT_TRUE(Screen::shows("宠物进化"));
    constexpr int kAllOfIt = 150;
    constexpr float kSecondsOfAFrame = 1.f / 15;
    QVSprite::setSpeedSource([] { return 10; });  // a frame of an effect in each of the screen
    engine::TestDriver::frames(kAllOfIt, kSecondsOfAFrame);
    QVSprite::setSpeedSource(nullptr);
    EXPECT_FALSE(Screen::foremost<PanelPetEvolutionAni>());
    EXPECT_TRUE(Screen::shows("大尾巴松鼠"));
    EXPECT_TRUE(Screen::shows("????")) << "that was its last form";
    engine::TestDriver::tap(444, 702);
    EXPECT_FALSE(Screen::shows("宠物进化"));
}

TEST_F(PetEvolution, StaysWithItsPetWhenAnotherOneHasChanged) {
    enterWith({3});
    openPopup(pet(0));
    evolve(pet(1), 13);
    EXPECT_FALSE(Screen::foremost<PanelPetEvolutionAni>());
    EXPECT_TRUE(Screen::shows("花环羊"));
}
