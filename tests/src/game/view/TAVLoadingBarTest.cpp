#include "game/view/TAVLoadingBar.h"

#include <gtest/gtest.h>

#include "game/view/widget/PanelnetLoading.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

using TAVLoadingBarTest = ViewTest;

TEST_F(TAVLoadingBarTest, GivesUpAMinuteAfterTheLastRequest) {
    const auto spendInWorld = [](int seconds) {
        for (int i = 0; i < seconds; ++i) {
            TestDriver::frame(1);
            TAVLoadingBar::instance()->updateLoading();
        }
    };

    TAVLoadingBar::show();
    spendInWorld(50);
    TAVLoadingBar::show();
    spendInWorld(59);
    const engine::Node* spinner = TAVLoadingBar::instance()->getLoadingBar();
    ASSERT_TRUE(spinner);
    EXPECT_TRUE(spinner->isOnStage());
    spendInWorld(1);
    EXPECT_FALSE(TAVLoadingBar::instance()->getLoadingBar());
    EXPECT_TRUE(scene->children().isEmpty());
}
