#pragma once

#include <atomic>
#include <condition_variable>
#include <mutex>
#include <stop_token>

/// Counts how often the view was asked for another name: by presses, and by workers that do nothing else. It
/// only gets one at the NAMED_CALLth time, as each change would cost a frame.
class ResUpdateTestRunnable {
public:
    static constexpr int NAMED_CALL = 10'000;

    /// For any number of workers. Each waits until there is a view; all end when they have asked often enough
    /// together.
    void run(const std::stop_token& stop);

    void setReady();                                              ///< There is a view.
    void countCall();                                             ///< From any thread.
    bool takeNameIsDue() { return m_isNameDue.exchange(false); }  ///< Once, after the call that counts.

private:
    std::mutex m_mutex;
    std::condition_variable_any m_changed;
    bool m_isReady = false;  // the mutex guards it
    std::atomic<bool> m_isNameDue = false;
};
