#include "game/view/player/TAVPlayerView.h"

#include "game/scene/TAVPlayerScene.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/OpenMenuID.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

class PlayerWindow : public InTheGame {
protected:
    static void pressOwnFace() {
        const engine::Node* map = runningScene<TAVWorldScene>()->getWorldView()->getPanelNewWorld();
        for (engine::Button* button : shown<engine::Button>(map))
            if (button->tag() == OpenMenuID::Player) return TestDriver::tap(button);
    }
};

}  // namespace

TEST_F(PlayerWindow, OpensFromTheOwnFaceAndLeadsBackToTheMap) {
    constexpr engine::Point kCloseButton{460, 775};
    enter([](services::Player& player) { player.nextMission = 149; });
    pressOwnFace();
    Screen::waitUntil([] { return runningScene<TAVPlayerScene>() != nullptr; }, "the window");
    TestDriver::frame();
    EXPECT_TRUE(Screen::shows(CWorld::instance()->getMyPlayerData()->m_name));
    EXPECT_TRUE(Screen::shows("属性"));
    EXPECT_FALSE(Screen::shows("技能")) << "they come with a later mission";

    CWorld::instance()->setArrangeBag(true);
    TestDriver::tap(kCloseButton.x, kCloseButton.y);
    Screen::waitUntil([] { return runningScene<TAVWorldScene>() != nullptr; }, "the map");
    EXPECT_FALSE(CWorld::instance()->getArrangeBag()) << "rewards no longer wait for room";
}
