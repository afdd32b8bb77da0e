/*
 * Tells the time here and on the server, and writes moments and durations as text. `setServerTime`
 * stores the distance between the two clocks in `TIME_SHIFT`, and `getServerTime` subtracts it
 * from the local clock. Until the first call the shift is 0 and both clocks agree.
 */
#include "engine/util/QVTimeUtil.h"

#include <algorithm>
#include <chrono>
#include <ctime>
#include <iomanip>
#include <memory>
#include <sstream>

#include "platform/engine/base/Clock.h"

namespace {

// The first factor has 64 bits, so the product doesn't overflow an int.
constexpr int64_t kThousandYears = int64_t{1000} * 365 * 24 * 3600 * 1000;

int64_t withinReason(int64_t millis) {
    return std::clamp(millis, -kThousandYears, kThousandYears);
}

}  // namespace

std::atomic<int64_t> QVTimeUtil::TIME_SHIFT{0};

int64_t QVTimeUtil::currentTimeMillis() {
    return engine::Clock::nowMillis();
}

double QVTimeUtil::currentTimeSecond() {
    return static_cast<double>(currentTimeMillis() / 1000);
}

int64_t QVTimeUtil::millisAgo(int64_t millis) {
    return currentTimeMillis() - withinReason(millis);
}

int64_t QVTimeUtil::steadyMillis() {
    const auto sinceStart = std::chrono::steady_clock::now().time_since_epoch();
    return std::chrono::duration_cast<std::chrono::milliseconds>(sinceStart).count();
}

void QVTimeUtil::setServerTime(int64_t serverMillis) {
    // With the local clock at 1000 and the server at 400 the shift is 600; at 1500 the server's
    // time is then 900.
    TIME_SHIFT = millisAgo(serverMillis);
}

int64_t QVTimeUtil::getServerTime() {
    return currentTimeMillis() - TIME_SHIFT;
}

int* QVTimeUtil::splitTimeDuration(int64_t millis) {
    const int64_t seconds = millis / 1000;
    // 90061 seconds give 1, 1, 1 and 1.
    return new int[4]{static_cast<int>(seconds / 86400), static_cast<int>(seconds % 86400 / 3600),
                      static_cast<int>(seconds % 3600 / 60), static_cast<int>(seconds % 60)};
}

std::string QVTimeUtil::getTimeStr(int64_t millis) {
    static constexpr const char* kUnits[] = {"天", "小时", "分钟"};
    const std::unique_ptr<int[]> parts(splitTimeDuration(millis));
    std::string text;
    // The seconds are left out, so less than a minute gives "".
    for (int i = 0; i < 3; ++i) {
        if (parts[i] > 0) text += std::to_string(parts[i]) + kUnits[i];
    }
    return text;
}

std::string QVTimeUtil::getTimeStr(int64_t millis, const char* format) {
    const std::time_t seconds = millis / 1000;
    std::tm local{};
    if (!localtime_r(&seconds, &local)) return {};
    std::ostringstream text;
    text << std::put_time(&local, format);
    return text.str();
}
