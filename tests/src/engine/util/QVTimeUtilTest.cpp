/*
 * Checks that the server's time, once set, goes on with the local clock, and that durations are
 * written in days, hours and minutes.
 */
#include "engine/util/QVTimeUtil.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Clock.h"

TEST(QVTimeUtil, FollowsTheServersClock) {
    engine::Clock::setMillis(5000);
    QVTimeUtil::setServerTime(1'700'000'000'000);
    engine::Clock::advanceMillis(250);
    EXPECT_NEAR(static_cast<double>(QVTimeUtil::getServerTime()), 1'700'000'000'250., 200);
    // The shift is static and would stay for later tests.
    QVTimeUtil::TIME_SHIFT = 0;
    engine::Clock::useSystemTime();
}

TEST(QVTimeUtil, WritesDurationsAndMoments) {
    // One day, one hour, one minute and one second; the second isn't written.
    EXPECT_EQ(QVTimeUtil::getTimeStr(90'061'000), "1天1小时1分钟");
    EXPECT_EQ(QVTimeUtil::getTimeStr(59'000), "");
    EXPECT_EQ(QVTimeUtil::getTimeStr(7'200'000), "2小时");
    EXPECT_EQ(QVTimeUtil::getTimeStr(86'400'000LL * 365, "%Y").size(), 4u);
}
