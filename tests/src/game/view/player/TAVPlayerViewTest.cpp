/*
 * Opens the player's window from the map, closes it again and changes what is worn on the body.
 * Both tests begin on the map after enter and press the button with the player's face. Which tabs
 * the window has depends on the next mission, so each test sets one that suits it. What is worn is
 * read from TAVBag, where a place of the body is a slot like those of the bag.
 */
#include "game/view/player/TAVPlayerView.h"

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/world/OpenMenuID.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/CWorld.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

class PlayerWindow : public InTheGame {
protected:
    static void pressOwnFace() {
        const engine::Node* map = runningScene<TAVWorldScene>()->getWorldView()->getPanelNewWorld();
        // The button is found by its tag among all those on the map's panel.
        for (engine::Button* button : shown<engine::Button>(map))
            if (button->tag() == OpenMenuID::Player) return TestDriver::tap(button);
    }
};

}  // namespace

TEST_F(PlayerWindow, OpensFromTheOwnFaceAndLeadsBackToTheMap) {
    constexpr engine::Point kCloseButton{460, 775};
    enter([](services::Player& player) { player.nextMission = 149; });
    pressOwnFace();
    waitForScene<TAVPlayerScene>("the window");
    TestDriver::frame();
    EXPECT_TRUE(Screen::shows(CWorld::instance()->getMyPlayerData()->m_name));
    EXPECT_TRUE(Screen::shows("属性"));
    EXPECT_FALSE(Screen::shows("技能")) << "they come with a later mission";

    // The flag is set as if a reward were waiting for room in the bag. Closing the window has to
    // clear it, along with leading back to the map.
    CWorld::instance()->setArrangeBag(true);
    TestDriver::tap(kCloseButton.x, kCloseButton.y);
    waitForScene<TAVWorldScene>("the map");
    EXPECT_FALSE(CWorld::instance()->getArrangeBag()) << "rewards no longer wait for room";
}

TEST_F(PlayerWindow, ChangesWhatIsWornAtAPlaceOfTheBody) {
    constexpr int32_t kHat = 100021;
    constexpr int16_t kHead = 0;
    // Slot 0 is the head, and nothing in it means a bare head. The hat starts in slot 40 and is
    // worn once it is found here.
    const auto wornOnHead = [] { return TAVBag::instance()->getPlayerItemBySlotPos(kHead); };
    enter([](services::Player& player) {
        player.nextMission = 655;
        player.level = 30;
        player.items.push_back({.slot = 40, .id = kHat});
    });
    pressOwnFace();
    Screen::waitForPart("背包容量");
    Screen::press("属性");
    // No mask is worn and none lies in the bag, so the place tells so instead of offering a
    // choice.
    Screen::press("面具");
    EXPECT_TRUE(Screen::shows("你没有该类型的装备"));

    Screen::press("帽子");
    Screen::press(CGameData::instance()->getItem(kHat)->name);
    Screen::waitUntil([&] { return wornOnHead() != nullptr; }, "the hat");
    EXPECT_FALSE(Screen::shows("卸下"));
    Screen::press("帽子");  // through the icon that lies on it now
    Screen::press("卸下");
    Screen::waitUntil([&] { return wornOnHead() == nullptr; }, "the head without it");
    EXPECT_FALSE(Screen::shows("卸下"));
}
