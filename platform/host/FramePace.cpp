/*
 * Sleeps until the next frame is due; after a late frame the schedule restarts from now, so missed
 * frames aren't made up.
 */
#include "platform/host/FramePace.h"

#include <algorithm>
#include <thread>
#include <utility>

double FramePace::waitForNext(double interval) {
    using Seconds = std::chrono::duration<double>;
    m_due = std::max(m_due + std::chrono::duration_cast<Clock::duration>(Seconds(interval)), Clock::now());
    std::this_thread::sleep_until(m_due);
    const Clock::time_point last = std::exchange(m_last, Clock::now());
    return Seconds(m_last - last).count();
}
