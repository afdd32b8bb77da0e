/*
 * Reads the system clock; the calendar values are derived from the same milliseconds that now()
 * gives.
 */
#include "services/Clock.h"

#include <chrono>

namespace services {

int64_t now() {
    using namespace std::chrono;
    return duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
}

std::tm localTime() {
    const std::time_t seconds = now() / 1000;
    std::tm local{};
    localtime_r(&seconds, &local);
    return local;
}

int32_t today() {
    const std::tm local = localTime();
    // tm counts years from 1900 and months from 0: 126, 11 and 25 become 20261225.
    return (local.tm_year + 1900) * 10000 + (local.tm_mon + 1) * 100 + local.tm_mday;
}

}  // namespace services
