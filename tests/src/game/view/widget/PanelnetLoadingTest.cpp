/*
 * Checks that the loading bar blocks touches as soon as it is shown, while its spinner appears
 * only after a delay, and that hiding it lets touches through again.
 */
#include "game/view/widget/PanelnetLoading.h"

#include <gmock/gmock.h>

#include "game/view/TAVLoadingBar.h"
#include "platform/engine/control/Button.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

using PanelnetLoadingTest = ViewTest;

TEST_F(PanelnetLoadingTest, KeepsTouchesOutAtOnceAndShowsItselfLater) {
    constexpr int kOverOtherWindows = 1;
    engine::Button* button = engine::Button::create("?", engine::kGameFont, 40);
    button->setPosition(240, 400);
    int pressed = 0;
    button->addHandler(
        scene, [&pressed](auto...) { ++pressed; }, engine::ControlEvent::TouchUpInside);
    // Added above the default order of 0, so the loading bar has to keep touches from more than
    // the lowest layer.
    scene->addChild(button, kOverOtherWindows);
    TestDriver::frame();

    TAVLoadingBar::show();
    TestDriver::tap(button);
    EXPECT_EQ(pressed, 0);
    const engine::Node* spinner = TAVLoadingBar::instance()->getLoadingBar()->children().begin()->get();
    // Counted from here, five frames make 0.5 s and two more 0.7 s; the spinner has to appear in
    // between.
    TestDriver::frames(5, 0.1f);
    EXPECT_FALSE(spinner->isVisible());
    TestDriver::frames(2, 0.1f);
    EXPECT_TRUE(spinner->isVisible());

    TAVLoadingBar::hide();
    TestDriver::tap(button);
    EXPECT_EQ(pressed, 1);
}
