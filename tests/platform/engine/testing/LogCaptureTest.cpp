#include "platform/engine/testing/LogCapture.h"

#include <gmock/gmock.h>

#include <thread>

using namespace engine;
using testing::ElementsAre;

TEST(LogCapture, KeepsTheEnginesLinesApartFromThePhonesAndNamesTheThread) {
    const LogCapture capture;
    log("level %d%%", 5);
    platformLog(LogPriority::Debug, "main", "%s", "started");
    std::thread([] { log("from a worker"); }).join();

    EXPECT_THAT(capture.texts(), ElementsAre("level 5%", "from a worker"));
    EXPECT_TRUE(capture.lines()[0].fromMainThread);
    EXPECT_FALSE(capture.lines()[1].fromMainThread);
    ASSERT_EQ(capture.platformLines().size(), 1u);
    EXPECT_EQ(capture.platformLines()[0].tag, "main");
    EXPECT_TRUE(capture.has("started"));
}

TEST(LogCapture, GivesTheLinesBackToTheOuterCapture) {
    const LogCapture outer;
    {
        const LogCapture inner;
        log("inner");
    }
    log("outer");
    EXPECT_THAT(outer.texts(), ElementsAre("outer"));
}
