/*
 * Lets worker threads and button presses share one program-wide counter. run() holds each worker
 * back until setReady(), then counts in a loop; the call that reaches NAMED_CALL raises a flag
 * that takeNameIsDue() clears as it reads it.
 */
#include "devtools/data/ResUpdateTestRunnable.h"

namespace {

std::atomic<int> calls = 0;  // since the start of the program

}  // namespace

void ResUpdateTestRunnable::run(const std::stop_token& stop) {
    constexpr int kLastCall = 99'999;
    {
        std::unique_lock lock(m_mutex);
        // False means that a stop was requested before there was a view, so the thread ends
        // without counting.
        if (!m_changed.wait(lock, stop, [this] { return m_isReady; })) return;
    }
    while (!stop.stop_requested() && calls <= kLastCall) countCall();
}

void ResUpdateTestRunnable::setReady() {
    {
        const std::lock_guard lock(m_mutex);
        m_isReady = true;
    }
    m_changed.notify_all();
}

void ResUpdateTestRunnable::countCall() {
    // The atomic increment gives each number to just one caller, so the flag is raised by a single
    // thread.
    if (++calls == NAMED_CALL) m_isNameDue = true;
}
