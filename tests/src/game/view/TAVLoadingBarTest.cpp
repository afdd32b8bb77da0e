#include "game/view/TAVLoadingBar.h"

#include <gtest/gtest.h>

#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"

using engine::TestDriver;

TEST(TAVLoadingBar, GivesUpAMinuteAfterTheLastRequest) {
    TestDriver::start();
    engine::Files::setPackageRoot(packedWorld() / "package");
    engine::Director::instance()->runFirstScene(engine::Scene::create());
    TestDriver::frame();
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
    EXPECT_TRUE(engine::Director::instance()->runningScene()->children().isEmpty());
    engine::Files::setPackageRoot(".");
}
