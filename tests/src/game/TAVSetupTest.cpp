/*
 * Checks the start of the game on a pretended phone: the design size that setUp derives from the
 * window, the scene it begins with, and the pause in the background. The answers of the Java side
 * and the storage folder have to be in place before setUp, which works from them.
 */
#include "game/TAVSetup.h"

#include <gtest/gtest.h>

#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVConfigManager.h"
#include "game/GameApplication.h"
#include "game/data/config/TAVConfig.h"
#include "game/view/update/NewResUpdateScene.h"
#include "game/view/update/TAVFullResScene.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Window.h"
#include "tests/support/TemporaryFolder.h"

using engine::Director;
using engine::JavaSide;
using engine::Window;

TEST(TAVSetup, FitsTheDesignToThePhone) {
    const TemporaryFolder card;
    engine::TestDriver::start(720, 1280, Window::Kind::NoGl);
    ASSERT_TRUE(JavaSide::start());
    JavaSide::setAnswer("getSdCardRoot", card.path());
    JavaSide::setAnswer("getResolutionPolicy", std::to_string(Window::KeepHeight));
    TAVSetup::setUp();
    EXPECT_FLOAT_EQ(QVConfigManager::instance()->getAspectRatio(), 0.5625f);
    EXPECT_FLOAT_EQ(QVConfigManager::instance()->getInverseContentScale(), 1);
    // Keeping the height of 800 gives a scale of 1280 / 800 = 1.6, so 720 pixels are 450 units
    // wide.
    EXPECT_FLOAT_EQ(Director::instance()->windowSize().width, 450);
    EXPECT_FLOAT_EQ(Director::instance()->windowSize().height, 800);
}

TEST(TAVSetup, UnpacksWhatTheApplicationCarriesBeforeItLooksForMore) {
    const TemporaryFolder card;
    engine::TestDriver::start(480, 800, Window::Kind::NoGl);
    ASSERT_TRUE(JavaSide::start());
    QVFileUtil::androidSDRoot = card.path();
    for (const char* version : {"0", "1"}) {
        JavaSide::setAnswer("getResVersionCode", version);
        // Clears the scene of the round before, so that runningScene tells what this setUp
        // started.
        Director::instance()->reset();
        TAVSetup::setUp();
        engine::TestDriver::frame();
        const engine::Scene* scene = Director::instance()->runningScene();
        const bool isUnpacking = dynamic_cast<const TAVFullResScene*>(scene);
        // Version 1 leads to the scene that unpacks, version 0 straight to the one that updates.
        EXPECT_EQ(isUnpacking, *version == '1');
        EXPECT_TRUE(isUnpacking || dynamic_cast<const NewResUpdateScene*>(scene));
    }
    Director::instance()->reset();  // ends the unpacking
}

TEST(TAVSetup, StandsStillInTheBackground) {
    engine::TestDriver::start(480, 800, Window::Kind::NoGl);
    const Director* director = Director::instance();
    GameApplication game;
    game.applicationDidEnterBackground();
    EXPECT_TRUE(director->isPaused());
    EXPECT_FALSE(director->isAnimating());

    // Set to 0 so that the last check shows that coming back to the foreground writes a time.
    TAVConfig::ENTER_BACKGROUND_TIME = 0;
    game.applicationWillEnterForeground();
    EXPECT_FALSE(director->isPaused());
    EXPECT_TRUE(director->isAnimating());
    EXPECT_GT(TAVConfig::ENTER_BACKGROUND_TIME, 0);
}
