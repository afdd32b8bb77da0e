/*
 * Adds an atomic shift to the system time, so threads can read the clock while another sets it.
 */
#include "platform/engine/base/Clock.h"

#include <atomic>
#include <chrono>

namespace engine {

namespace {

std::atomic<int64_t> g_shift{0};

int64_t systemMillis() {
    using namespace std::chrono;
    return duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
}

}  // namespace

int64_t Clock::nowMillis() {
    return systemMillis() + g_shift.load();
}

void Clock::setMillis(int64_t now) {
    // Only the difference is stored: setting 5000 at system time 2000 gives a shift of 3000.
    g_shift = now - systemMillis();
}

void Clock::advanceMillis(int64_t by) {
    g_shift += by;
}

void Clock::useSystemTime() {
    g_shift = 0;
}

}  // namespace engine
