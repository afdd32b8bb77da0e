#include "game/view/TAVLoadingBar.h"

#include "game/view/login/TAVNetworkActionListener.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/view/widget/PanelnetLoading.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

namespace {

class TAVLoadingBarTest : public ViewTest {
protected:
    TAVLoadingBarTest() { openScene(); }
    ~TAVLoadingBarTest() override { TAVLoadingBar::hide(); }

    static void openScene() {
        engine::Director::instance()->replaceScene(engine::adopt(new TAVBaseScene));
        TestDriver::frames(2);
    }
    static void wait(int seconds) { TestDriver::frames(seconds, 1); }
    static bool isShown() { return Screen::foremost<PanelnetLoading>() != nullptr; }
};

}  // namespace

TEST_F(TAVLoadingBarTest, GivesUpAMinuteAfterTheLastRequest) {
    TAVLoadingBar::show();
    wait(50);
    TAVLoadingBar::show();
    wait(30);
    openScene();
    EXPECT_TRUE(isShown()) << "the player still waits";
    wait(29);
    EXPECT_TRUE(isShown());
    wait(2);
    EXPECT_FALSE(isShown());
}

TEST_F(TAVLoadingBarTest, IsAwayWhileTheNetworkStandsStill) {
    TAVNetworkActionListener::instance()->ask();
    TAVLoadingBar::show();
    TestDriver::frame();
    EXPECT_FALSE(isShown());
    TAVNetworkActionListener::instance()->confrimOkPressed(nullptr);
    TestDriver::frame();
    EXPECT_TRUE(isShown()) << "what was asked meanwhile is on its way now";
}
