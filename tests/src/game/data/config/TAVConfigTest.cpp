/*
 * Checks how TAVConfig::setup() derives paths, addresses and the notice interval from the server
 * type that the Java side reports. The settings are static and outlive a test, so SetUp() clears
 * the ones that could hide a missing assignment. JavaSide holds prepared answers, which have to be
 * set before setup() asks for them.
 */
#include "game/data/config/TAVConfig.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <filesystem>

#include "engine/resource/QVFileUtil.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/TemporaryFolder.h"

using engine::JavaSide;

namespace {

/// The first launch on a phone whose storage begins at "/mnt/card".
class TAVConfigTest : public testing::Test {
protected:
    void SetUp() override {
        ASSERT_TRUE(JavaSide::start());
        // Answers from an earlier test, such as a server type, would otherwise still be given.
        JavaSide::resetAnswers();
        QVFileUtil::androidSDRoot = "/mnt/card";
        // The test for unknown types relies on this, as it expects no work folder in front of
        // "res/".
        TAVConfig::WORK_FULLPATH.clear();
        TAVConfig::REGION_URL.clear();
    }

    void setUpFor(const char* serverType) {
        JavaSide::setAnswer("getServerType", serverType);
        TAVConfig::setup();
    }
};

}  // namespace

TEST_F(TAVConfigTest, FollowsTheServerSetOfTheBuild) {
    struct Case {
        const char* type;
        const char* work;
        const char* regionUrl;
        bool isDebug;
        int noticeInterval;
    };
    // Only type 0 turns debugging on, while types 0 and 1 share the short notice interval.
    const Case cases[] = {
        {"0", "/mnt/card/vind_dev1/", "http://127.0.0.1:13100/e/h", true, 10},
        {"1", "/mnt/card/vind_dev2/", "http://127.0.0.1:13200/e/h", false, 10},
        {"2", "/mnt/card/vind_demo/", "http://127.0.0.1:13300/e/h", false, 300},
        {"3", "/mnt/card/vind/", "http://127.0.0.1:9100/e/h", false, 300},
    };
    for (const Case& expected : cases) {
        setUpFor(expected.type);
        EXPECT_EQ(TAVConfig::WORK_FULLPATH, expected.work);
        EXPECT_EQ(TAVConfig::REGION_URL, expected.regionUrl);
        EXPECT_EQ(TAVConfig::isDebug, expected.isDebug);
        EXPECT_EQ(TAVConfig::NOTICE_INTERVAL, expected.noticeInterval);
    }
}

TEST_F(TAVConfigTest, HasNoAddressForAnUnknownServerSet) {
    for (const char* type : {"4", "-1"}) {
        setUpFor(type);
        EXPECT_EQ(TAVConfig::RES_FULLPATH, "res/");
        EXPECT_EQ(TAVConfig::REGION_URL, "");
    }
}

TEST_F(TAVConfigTest, TakesAddressesFromTheEnvironment) {
    setenv("TAV_REGION_URL", "http://127.0.0.1:4711/e/h", 1);
    setUpFor("3");
    // setup() has already taken the value; left in place, it would reach later tests in the same
    // process.
    unsetenv("TAV_REGION_URL");
    EXPECT_EQ(TAVConfig::REGION_URL, "http://127.0.0.1:4711/e/h");
    // Only the region address is replaced, and the others still come from server type 3.
    EXPECT_EQ(TAVConfig::CHECK_RES_URL, "http://127.0.0.1:9100/res/check");
}

TEST_F(TAVConfigTest, KeepsTheDeviceIdOutOfTheLog) {
    JavaSide::setAnswer("getIMEI", "356938035643809");
    // The capture has to begin before setup(), which is when the id is fetched.
    engine::LogCapture log;
    setUpFor("0");
    // This shows that the id really arrived; without it, finding nothing in the log would prove
    // little.
    EXPECT_EQ(TAVConfig::IMEI, "356938035643809");
    EXPECT_FALSE(log.has(TAVConfig::IMEI));
}

TEST_F(TAVConfigTest, KnowsTheVersionOfTheInstalledResources) {
    const TemporaryFolder card;
    QVFileUtil::androidSDRoot = card.path();
    // Type 3 works in "vind" below the storage root, so the version has to lie there before
    // setup() runs.
    card.write("vind/res/.version", "446\n");
    setUpFor("3");
    EXPECT_EQ(TAVConfig::getVersionString(), "资源包版本：446 客户端版本：1.0.0");
    std::filesystem::remove(card.path("vind/res/.version"));
    // With the file gone the version is 0, not the 446 read before.
    EXPECT_EQ(TAVConfig::refreshResVersion(), 0);
}
