/*
 * Checks how long the loading bar stays: on the map it gives up a minute after the last request,
 * in other scenes it stays until it is hidden or its scene goes. Its state is static, so each test
 * hides it at the end.
 */
#include "game/view/TAVLoadingBar.h"

#include "game/view/scene/TAVBaseScene.h"
#include "game/view/widget/PanelnetLoading.h"
#include "game/view/world/TAVWorldViewTouchLayer.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

namespace {

class TAVLoadingBarTest : public ViewTest {
protected:
    ~TAVLoadingBarTest() override { TAVLoadingBar::hide(); }

    static void openScene() {
        engine::Director::instance()->replaceScene(engine::adopt(new TAVBaseScene));
        TestDriver::frames(2);
    }
    static void openMap() {
        openScene();
        engine::Director::instance()->runningScene()->addChild(TAVWorldViewTouchLayer::create());
    }
    // Each frame counts as a whole second, so a minute takes 60 frames.
    static void wait(int seconds) { TestDriver::frames(seconds, 1); }
    static bool isShown() { return Screen::foremost<PanelnetLoading>() != nullptr; }
};

}  // namespace

TEST_F(TAVLoadingBarTest, GivesUpAMinuteAfterTheLastRequest) {
    openMap();
    TAVLoadingBar::show();
    wait(50);
    TAVLoadingBar::show();
    // 109 seconds after the first request but only 59 after the second; two more make 61.
    wait(59);
    EXPECT_TRUE(isShown());
    wait(2);
    EXPECT_FALSE(isShown());
}

TEST_F(TAVLoadingBarTest, StaysWithTheSceneThatItLiesOver) {
    openScene();
    TAVLoadingBar::show();
    wait(100);
    EXPECT_TRUE(isShown()) << "time runs out on the map alone";
    openScene();
    TAVLoadingBar::show();
    // A new scene alone isn't enough: hide has to come before show works again.
    EXPECT_FALSE(isShown());
    TAVLoadingBar::hide();
    TAVLoadingBar::show();
    EXPECT_TRUE(isShown());
}
