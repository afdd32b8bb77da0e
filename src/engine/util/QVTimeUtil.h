#pragma once

#include <atomic>
#include <cstdint>
#include <string>

/// The clock, here and on the server, and texts for moments and durations. Any thread may ask for the time.
class QVTimeUtil {
public:
    static int64_t currentTimeMillis();
    static double currentTimeSecond();  ///< Whole seconds.
    /// The moment `millis` milliseconds ago; a negative number gives a moment in the future. The server sends
    /// its moments in this form. Numbers beyond a thousand years count as a thousand years, so that later
    /// sums can't overflow.
    static int64_t millisAgo(int64_t millis);
    /// For measuring intervals: it doesn't jump when the phone's clock is set. It doesn't tell the time of
    /// day.
    static int64_t steadyMillis();

    /// Call this when the server has sent its time. From then on `getServerTime` follows the server's clock.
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
