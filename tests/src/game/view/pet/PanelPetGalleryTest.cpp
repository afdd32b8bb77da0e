/*
 * Checks that the gallery shows one place for sale behind those the player has, until he has as
 * many as the game allows.
 */
#include "game/view/pet/PanelPetGallery.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetSlot.h"
#include "tests/support/InThePetWindow.h"

namespace {

class PetGallery : public InThePetWindow {
protected:
    static void open() {
        auto* gallery = PanelPetGallery::createView();
        runningScene<TAVPetScene>()->addChild(gallery);
        engine::TestDriver::frames(30);
    }
};

}  // namespace

TEST_F(PetGallery, SellsThePlaceBehindTheLast) {
    enterWith({}, 60);
    player().m_maxPetCount = 1;
    open();
    // One place for the sheep and one that can be bought.
    EXPECT_EQ(Screen::all<PanelPetSlot>().size(), 2u);
    Screen::press("增加1格宠物栏");
    Screen::waitForPart("花费50钻石");

    // Removes the first gallery, whose offer would otherwise still be found.
    engine::Director::instance()->runningScene()->removeAllChildren();
    player().m_maxPetCount = TAVGameCfg::MAX_PET_SLOT_COUNT;
    open();
    EXPECT_FALSE(Screen::shows("增加1格宠物栏"));
}
