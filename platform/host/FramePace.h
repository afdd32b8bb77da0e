#pragma once

#include <chrono>

/// Keeps the frames steady: each begins one interval after the last, or at once when the last one took
/// longer.
class FramePace {
public:
    /// Waits until the next frame is due, and gives the seconds since the last one.
    double waitForNext(double interval);
    void restart() { m_last = m_due = Clock::now(); }  ///< The time until now doesn't count.

private:
    using Clock = std::chrono::steady_clock;

    Clock::time_point m_last = Clock::now();
    Clock::time_point m_due = m_last;
};
