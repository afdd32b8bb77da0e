#pragma once

#include <atomic>
#include <cstdint>
#include <string>

/// The clock, here and on the server, and texts for moments and durations. Any thread may ask for the time.
class QVTimeUtil {
public:
    static int64_t currentTimeMillis();
    static double currentTimeSecond();  ///< Whole seconds.
    /// The moment that was so many milliseconds ago, or is to come when they are negative. The server tells
    /// its moments like this; nonsense counts as a thousand years, so that all can be reckoned with.
    static int64_t millisAgo(int64_t millis);
    /// For intervals: goes on evenly when the phone's clock is set, and says nothing about the time of day.
    static int64_t steadyMillis();

    /// The server said what time it is: from now on `getServerTime` follows its clock.
    static void setServerTime(int64_t serverMillis);
    static int64_t getServerTime();

    /// Days, hours, minutes and seconds, in an array from `new[]` that the caller deletes.
    static int* splitTimeDuration(int64_t millis);
    /// "1天1小时1分钟", without seconds and without what is 0.
    static std::string getTimeStr(int64_t millis);
    /// A moment since the epoch as `strftime` writes it, in local time; "" for one that has no date.
    static std::string getTimeStr(int64_t millis, const char* format);

    static std::atomic<int64_t> TIME_SHIFT;  ///< Milliseconds, local clock minus server clock.
};
