/*
 * Logs the current time in milliseconds and in seconds, and a measured pause.
 */
#include <UnitTest++/UnitTest++.h>

#include <chrono>
#include <thread>

#include "engine/util/QVTimeUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TimeUtil) {
    TEST(Hello) {
        log("Hello TimeUtil");
    }

    TEST(CurrentTimeMillis) {
        const long long now = QVTimeUtil::currentTimeMillis();
        log("now=%lld", now);
    }

    TEST(CurrentTimeSecond) {
        log("now=%f", QVTimeUtil::currentTimeSecond());
    }

    /// Shows 0 or 1: the clock counts whole seconds.
    TEST(CheckTime) {
        // With whole seconds, a start at 10.2 and an end at 10.7 give 0, while 10.7 and 11.2 give
        // 1.
        const double start = QVTimeUtil::currentTimeSecond();
        std::this_thread::sleep_for(std::chrono::milliseconds(500));
        log("elapse=%f", QVTimeUtil::currentTimeSecond() - start);
    }
}
