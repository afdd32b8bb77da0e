/*
 * Calls handleNumber until the numbers are used up or a stop is requested, and sleeps between the
 * calls in a way that a stop can interrupt.
 */
#include "devtools/data/QueueRunner.h"

#include <condition_variable>
#include <mutex>

void QueueRunner::run(const std::stop_token& stop) {
    constexpr std::chrono::milliseconds kNotYet{10};
    // The mutex guards no data. It is local to the call and exists because waiting on a condition
    // variable needs a lock.
    std::mutex mutex;
    std::condition_variable_any stopped;
    std::unique_lock lock(mutex);
    while (!stop.stop_requested()) {
        const bool isHandled = handleNumber();
        // Only handled numbers count. An empty queue costs nothing of the 26 and is tried again
        // after 10 milliseconds.
        if (isHandled && --m_numbersLeft == 0) return;
        // The condition is never true, so the wait ends only by timeout or by a stop request. A
        // plain sleep would hold up the stop for the whole pause.
        stopped.wait_for(lock, stop, isHandled ? m_pause : kNotYet, [] { return false; });
    }
}
