/*
 * Plays through the sample scene by tapping fixed points, and expects two changes of scene and no
 * error in the log.
 */
#include "platform/host/sample/SampleScene.h"

#include <gtest/gtest.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;

TEST(SampleScene, LeadsFromTownToForestAndBack) {
    constexpr Point kTakeQuest{386, 405}, kLeave{386, 104}, kReturn{240, 150};
    const LogCapture log = TestDriver::captureLog();
    TestDriver::start();
    Director::instance()->runFirstScene(createSampleScene());
    const Ref<Scene> town = Director::instance()->runningScene();
    TestDriver::frame();
    TestDriver::tap(kTakeQuest.x, kTakeQuest.y);
    for (const Point& way : {kLeave, kReturn}) {
        // Held by reference so that the old scene's address cannot be reused for the new one,
        // which would make the two compare equal.
        const Ref<Scene> before = Director::instance()->runningScene();
        TestDriver::tap(way.x, way.y);
        // 40 frames, two thirds of a second, give the change of scene time to take place.
        TestDriver::frames(40);
        EXPECT_NE(Director::instance()->runningScene(), before);
    }
    EXPECT_FALSE(log.has("[Error]"));
}
